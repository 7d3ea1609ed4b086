interface AutomaticBreadcrumb {
  category?: string
  data?: Record<string, unknown>
}

interface Report {
  request?: unknown
}

/** A query may hold a token; a child's invitation is looked up by a code that stands in the path. */
const cleanAddress = (url: unknown) =>
  typeof url === 'string' ? url.split(/[?#]/)[0].replace(/[^/]+(?=\/validate-child-invite-code$)/, '_') : url

/**
 * What the tracker collects by itself names every address in full, and some carry a token. Every press quotes the
 * label of what was pressed, such as a child's name or date of birth. Breadcrumbs of our own tell of screens and
 * actions, so both are dropped.
 */
export const withoutSecrets = {
  sendDefaultPii: false,
  beforeBreadcrumb<T extends AutomaticBreadcrumb>(breadcrumb: T): T | null {
    if (/^(navigation$|ui\.)/.test(breadcrumb.category ?? '')) return null
    if (!breadcrumb.data?.url) return breadcrumb
    return {...breadcrumb, data: {...breadcrumb.data, url: cleanAddress(breadcrumb.data.url)}}
  },
  beforeSend<T extends Report>(report: T): T {
    return {...report, request: undefined}
  },
}
