interface ChatUser {
  /** Empty: an anonymous visitor of its own. */
  userId: string
  email?: string
  /** Proof of the identity, made by the back end. */
  hash?: string
}

export interface SupportChat {
  /** Without an application id the chat stays silent. */
  start(settings: {appId?: string; androidApiKey?: string; iosApiKey?: string}): void
  /** None of these fails or waits for a service that is out of reach. */
  register(user: ChatUser): Promise<void>
  setAttribute(name: string, value: string | number | boolean): Promise<void>
  open(): Promise<void>
  clear(): Promise<void>
}
