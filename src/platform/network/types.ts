/** Null: not yet determined. */
export type Reachability = boolean | null

export interface Network {
  /** Reports the present state first, then every change. Returns the end of the subscription. */
  subscribe(listener: (isInternetReachable: Reachability) => void): () => void
  /** Whether the device has no network at all. One that has may still reach nobody. */
  isMissing(): Promise<boolean>
}
