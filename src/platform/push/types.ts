export interface Push {
  hasPermission(): Promise<boolean>
  requestPermission(): Promise<void>
  /** Null where no push service exists. */
  getToken(): Promise<string | null>
  /** The iOS device token; null elsewhere. */
  getApnsToken(): Promise<string | null>
  /** A remote notification has arrived. Returns the end of the subscription. */
  subscribe(listener: (data: Record<string, unknown>) => void): () => void
}
