export interface AttributionLink {
  error: string | null
  params: Record<string, unknown> | null
}

export interface AttributionLinks {
  /** Returns the end of the subscription. */
  subscribe(listener: (link: AttributionLink) => void): () => void
}
