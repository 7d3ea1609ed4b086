/*
 * Fetches raw content entries from the live or the preview client, both made when the provider is
 * constructed. Each request first asks the store which environment is set, then goes to the
 * matching client. Categories come with their linked entries, the trivia order comes as bare
 * links, and the full list is gathered page by page.
 */
import {Config} from '@/core/config/Config'
import {getContentfulEnvironment} from '../../../appConfig/selectors'
import {ContentfulEnvironment} from '../../../appConfig/types'
import {store} from '../../../store'
import {createContentClient} from './contentClient'
import type {ContentEntry, ContentProvider} from './types'

/**
 * A configured origin replaces both default hosts; the live and preview clients then differ by
 * their token alone.
 */
const clientFor = (origin: string, token = '') =>
  createContentClient(Config.CONTENTFUL_ORIGIN || origin, Config.CONTENTFUL_SPACE, token)

/** Reads the lessons' space: what is published, or what its authors are still writing. */
export class ContentfulProvider implements ContentProvider {
  private readonly limit = 1000
  private readonly live = clientFor('https://cdn.contentful.com', Config.CONTENTFUL_ACCESS_TOKEN)
  private readonly preview = clientFor('https://preview.contentful.com', Config.CONTENTFUL_PREVIEW_TOKEN)

  getContentfulClient() {
    // The store is read at each call, so a switch of environment takes effect with the next
    // request.
    const isPreview = getContentfulEnvironment(store.getState()) === ContentfulEnvironment.PREVIEW
    return isPreview ? this.preview : this.live
  }

  getCategoryEntries() {
    return this.getContentfulClient().getEntries({content_type: 'category', include: 10})
  }

  getTriviaOrderEntries() {
    // No linked entries are needed here, since the order is used for its ids.
    return this.getContentfulClient().getEntries({content_type: 'triviaOrder', include: 0})
  }

  /**
   * Skip grows by the limit and not by what arrived: 2500 entries are asked for at 0, 1000 and
   * 2000. The loop body runs at least once because the total is known only from a page.
   */
  async getAllEntries() {
    const entries: ContentEntry[] = []
    let skip = 0
    let total: number
    do {
      // A fixed sort order keeps the pages from overlapping or leaving gaps between requests.
      const page = await this.getContentfulClient().getEntries({
        include: 10,
        skip,
        limit: this.limit,
        order: 'sys.createdAt',
      })
      entries.push(...page.items)
      total = page.total
      skip += this.limit
    } while (skip < total)
    return entries
  }
}
