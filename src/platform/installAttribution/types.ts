type Properties = Record<string, unknown>

interface InstallAttributionOptions {
  devKey: string | undefined
  appId: string | undefined
  onStarted?: (result: {success: unknown} | {error: unknown}) => void
}

interface InstallAttribution {
  trackEvent(name: string, properties: Properties): void
  setUser(userId: string, traits: Properties): void
  /** Rejects when the service has no identifier for this installation. */
  getInstallId(): Promise<string>
}

/** Without a key nothing is sent and the vendor's package stays unloaded. */
export type CreateInstallAttribution = (options: InstallAttributionOptions) => InstallAttribution
