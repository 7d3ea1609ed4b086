type Properties = Record<string, unknown>

interface ProductAnalytics {
  trackEvent(name: string, properties: Properties): void
  trackIdentity(userId: string, traits: Properties): void
  trackScreen(name: string, properties: Properties): void
}

/** Without a key nothing is sent and the vendor's package stays unloaded. */
export type CreateProductAnalytics = (writeKey: string | undefined, onReady?: () => void) => ProductAnalytics
