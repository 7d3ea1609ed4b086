import type {Text} from './lessons'

/**
 * One shape for two kinds of node: text nodes have value and marks, while blocks and links have
 * content. Data is present on both, and only links put a uri into it.
 */
interface TextNode {
  nodeType: string
  data: {uri?: string}
  value?: string
  marks?: {type: string}[]
  content?: TextNode[]
}

const block = (nodeType: string, content: TextNode[], data = {}): TextNode => ({nodeType, data, content})

/**
 * Without marks the list is empty, not missing, so a reader can go through it without a check.
 */
const words = (value: string, ...marks: string[]): TextNode => ({
  nodeType: 'text',
  data: {},
  value,
  marks: marks.map((type) => ({type})),
})

/**
 * The group around the pattern makes split keep the bold and linked pieces: "Eat **now** or"
 * becomes "Eat ", "**now**" and " or". A text that begins or ends with such a piece yields empty
 * strings, which the filter drops. The lazy .+? stops at the nearest closing mark, so two bold
 * parts in a line stay two.
 */
const toWords = (text: string): TextNode[] =>
  text
    .split(/(\*\*.+?\*\*|\[.+?\]\(.+?\))/)
    .filter(Boolean)
    .map((piece) => {
      // exec gives null for a piece that isn't bold; the empty list then leaves bold undefined
      // instead of failing to destructure.
      const [, bold] = /^\*\*(.+)\*\*$/.exec(piece) ?? []
      const [, shown, uri] = /^\[(.+)\]\((.+)\)$/.exec(piece) ?? []
      // The label becomes a plain text node and isn't parsed again, so ** inside a link's label
      // would show up as it is.
      if (shown) return block('hyperlink', [words(shown)], {uri})
      return bold ? words(bold, 'bold') : words(piece)
    })

/**
 * Joins wrapped lines with one space and swallows the indentation around the break. This has to
 * happen before toWords, because the dot in its pattern doesn't match a line break, and bold words
 * wrapped over two lines would be missed.
 */
const toParagraph = (text: string) => block('paragraph', toWords(text.replace(/\s*\n\s*/g, ' ')))

const toBlock = (text: string): TextNode => {
  if (!text.startsWith('- ')) return toParagraph(text)
  // An item begins at the start of the block or after a line break, so a hyphen inside a line
  // doesn't split it. The "- " at the start leaves an empty first piece for the filter to remove.
  // A wrapped item stays whole, and toParagraph joins its lines.
  const items = text.split(/\n\s*- |^- /).filter(Boolean)
  return block(
    'unordered-list',
    items.map((item) => block('list-item', [toParagraph(item)])),
  )
}

/** The document that the content service would deliver for a text. */
export const toDocument = (text: Text): TextNode =>
  block(
    'document',
    text
      .trim()
      .split(/\n\s*\n\s*/)
      .map(toBlock),
  )
