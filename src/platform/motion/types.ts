export interface Motion {
  /** Whether the system was asked for less motion. */
  isReduced(): boolean
  /** Returns the end of the subscription. */
  subscribe(listener: () => void): () => void
}
