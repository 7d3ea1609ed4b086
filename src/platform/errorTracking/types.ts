export interface Breadcrumb {
  category: string
  message: string
  level: 'debug' | 'info' | 'warning' | 'error'
  data?: Record<string, unknown>
}

export interface ErrorTracking {
  /** Without a key everything but the trail stays silent. */
  start(key: string | undefined): void
  addBreadcrumb(breadcrumb: Breadcrumb): void
  /** The newest breadcrumbs, oldest first. */
  getBreadcrumbs(): readonly Breadcrumb[]
  setTag(name: string, value: string): void
  setUser(user: Record<string, string> & {id: string}): void
  setRelease(release: string): void
  captureException(error: unknown): void
  captureWarning(message: string): void
}

/** What the service's packages for phones and browsers have in common. */
export type ErrorTrackingClient = Pick<
  typeof import('@sentry/browser'),
  'addBreadcrumb' | 'captureException' | 'captureMessage' | 'getClient' | 'setTag' | 'setUser'
>
