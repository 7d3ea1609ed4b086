/*
 * Fetches entries from one content space and turns the delivered answer, where linked entries and
 * pictures lie apart under includes, into a nested tree. getEntries builds the address and hands
 * the answer to resolveLinks, unless the query asks for an include of 0. resolveLinks changes the
 * delivered entries in place, so an entry that is linked from two places is one shared object.
 */
import {readOutside} from '@/platform/outsideServices'
import type {ContentCollection, ContentEntry} from './types'

interface Delivered extends ContentCollection {
  includes?: {Entry?: ContentEntry[]; Asset?: ContentEntry[]}
}

interface Link {
  sys: {type: 'Link'; linkType: 'Entry' | 'Asset'; id: string}
}

const isLink = (value: unknown): value is Link =>
  (value as Link | undefined)?.sys?.type === 'Link' && !!(value as Link).sys.linkType

/**
 * Puts linked entries and pictures where their links stand. Links inside a rich text stay as they are: its document
 * is kept as it was delivered.
 */
export const resolveLinks = ({items, total, includes}: Delivered): ContentCollection => {
  // Included entries are walked as well, so links inside linked entries are resolved too.
  const entries = [...items, ...(includes?.Entry ?? [])]
  const targets = {
    Entry: new Map(entries.map((entry) => [entry.sys.id, entry])),
    Asset: new Map(includes?.Asset?.map((asset) => [asset.sys.id, asset])),
  }
  const resolve = (value: unknown) =>
    isLink(value) ? (targets[value.sys.linkType]?.get(value.sys.id) ?? value) : value

  // An entry without fields is passed over, as for...in over undefined runs no round.
  for (const {fields} of entries)
    for (const name in fields) {
      const value = fields[name]
      fields[name] = Array.isArray(value) ? value.map(resolve) : resolve(value)
    }
  return {items, total}
}

/** Reads the entries of one space. */
export const createContentClient = (origin: string, space: string, token: string) => ({
  async getEntries(query: Record<string, string | number>): Promise<ContentCollection> {
    const params = Object.entries(query).map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    const address = `${origin}/spaces/${encodeURIComponent(space)}/environments/master/entries?${params.join('&')}`
    const delivered = await readOutside<Delivered>(address, {headers: {Authorization: `Bearer ${token}`}})
    return query.include === 0 ? delivered : resolveLinks(delivered)
  },
})
