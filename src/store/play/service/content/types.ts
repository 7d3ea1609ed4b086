export interface ContentEntry {
  sys: {id: string}
  /** Absent on a link whose target the service did not deliver. */
  fields?: Record<string, unknown>
}

export interface ContentCollection {
  items: ContentEntry[]
  total: number
}

export interface ContentProvider {
  getCategoryEntries(): Promise<ContentCollection>
  getTriviaOrderEntries(): Promise<ContentCollection>
  /** Only asked for where authors look for content that nobody can reach. */
  getAllEntries?(): Promise<ContentEntry[]>
}
