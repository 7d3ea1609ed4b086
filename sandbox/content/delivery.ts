/*
 * Answers queries for lesson entries in the shape of a content delivery service: a page of items
 * plus the entries and pictures they link to. findEntries filters the space by content type, cuts
 * out the page and lets linkedFrom follow the links level by level. Everything is read from the
 * space, which is complete once its module has loaded, so the index by id is built a single time
 * and queries change nothing. Pictures aren't entries; they are made up on the spot from their id
 * and the host.
 */
import {type Entry, type Link, space} from './space'

/**
 * Upper bound for a page: a query with limit=5000 gets at most 1000 items, and the answer reports
 * 1000 as its limit.
 */
const MOST = 1000

/**
 * Saves a search through the whole space for each link. Ids have to be unique across content
 * types, since a later entry with the same id would replace the earlier one here.
 */
const byId = new Map(space.map((entry) => [entry.sys.id, entry]))

/**
 * Field values can be strings, numbers, documents, links or undefined. The optional chaining lets
 * those without a sys fall through as false instead of throwing.
 */
const isLink = (value: unknown): value is Link => (value as Link | undefined)?.sys?.type === 'Link'

/**
 * Flattening by one level treats a field with a single link, like image, and one with a list of
 * links, like questions, the same way. Rich text documents are objects without a sys, so the
 * filter drops them.
 */
const linksOf = ({fields}: Entry) => Object.values(fields).flat().filter(isLink)

/**
 * The address starts with // and so takes on the scheme of the page that uses it. For the id "tap"
 * the path is /content/pictures/tap.png. There is no check that such a picture exists.
 */
const toAsset = (id: string, host: string) => ({
  sys: {type: 'Asset', id},
  fields: {title: id, file: {contentType: 'image/png', url: `//${host}/content/pictures/${id}.png`}},
})

/** What the items link to, and what that links to, as many levels deep as asked. */
const linkedFrom = (items: Entry[], levels: number, host: string) => {
  // Starts with the items themselves, so that an entry already on the page isn't repeated among
  // the includes when something links to it.
  const known = new Set(items)
  // A set of ids, because several entries may share a picture and it should be listed once.
  const pictures = new Set<string>()
  let level = items
  // With 0 levels the loop doesn't run and both lists stay empty. With 1, a category brings its
  // own pictures and its modules; the lessons of those modules would take 2, and the pictures in
  // the lessons 3.
  for (let depth = 0; depth < levels; depth += 1) {
    const links = level.flatMap(linksOf)
    for (const {sys} of links) if (sys.linkType === 'Asset') pictures.add(sys.id)
    // A link to an id that isn't in the space gives an empty list, which flatMap removes, so a
    // dangling link is left out silently.
    level = links.flatMap(({sys}) => (sys.linkType === 'Entry' && byId.get(sys.id)) || [])
    // Two entries of a level may link to the same one, hence the set. Dropping what is already
    // known keeps entries that link in a circle from being walked again.
    level = [...new Set(level)].filter((entry) => !known.has(entry))
    // Has to follow the filter above. If the entries were marked as known first, the next level
    // would come out empty.
    level.forEach((entry) => known.add(entry))
  }
  // A set keeps the order of insertion, so the items stand first and cutting off items.length
  // leaves just what was added later. This relies on the items being distinct.
  return {
    Entry: [...known].slice(items.length),
    Asset: [...pictures].map((id) => toAsset(id, host)),
  }
}

/** Answers a question for entries, oldest first. */
export const findEntries = (query: Record<string, string>, host: string) => {
  // Query values are strings, so they are turned into numbers before they are used for counting.
  // The defaults apply only when a parameter is absent.
  const skip = Number(query.skip ?? 0)
  const limit = Math.min(Number(query.limit ?? 100), MOST)
  // Without a content type the whole space is searched. The order of the space is kept in either
  // case, which makes consecutive pages fit together.
  const found = query.content_type
    ? space.filter(({sys}) => sys.contentType.sys.id === query.content_type)
    : space
  // With skip=100 and limit=50 this takes positions 100 to 149. Past the end, slice gives a
  // shorter or empty list, and the query still succeeds.
  const items = found.slice(skip, skip + limit)
  const includes = linkedFrom(items, Number(query.include ?? 1), host)
  // The total counts the matches before paging, so a client can tell whether another page follows.
  // The limit is the capped one, not the one asked for.
  return {sys: {type: 'Array'}, total: found.length, skip, limit, items, includes}
}
