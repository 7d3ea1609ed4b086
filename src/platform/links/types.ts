export interface Links {
  /** The link that started the application. It is given once, then null. */
  takeInitial(): Promise<string | null>
  /** Links that arrive while the application runs. Returns the end of the subscription. */
  subscribe(listener: (url: string) => void): () => void
  canOpen(url: string): Promise<boolean>
  open(url: string): Promise<void>
  /** The application's own page in the system settings. */
  openSettings(): Promise<void>
}
