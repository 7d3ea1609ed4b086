/** This application in the other tabs of the same browser. */
export interface OtherTabs {
  tell(message: string): void
  /** Returns the end of the subscription. */
  subscribe(listener: (message: string) => void): () => void
}
