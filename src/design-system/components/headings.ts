/** What a phone's views know of each other. React Native's types don't tell it yet. */
export interface PageElement {
  tagName: string
  textContent: string
  children: ArrayLike<PageElement>
  contains: (element: unknown) => boolean
}

export interface HeadingElement {
  textContent: string
  nextElementSibling: Pick<PageElement, 'tagName' | 'textContent'> | null
  compareDocumentPosition: (other: HeadingElement) => number
  setNativeProps: (props: object) => void
}

interface Heading {
  element: HeadingElement
  isOnShownScreen: () => boolean
}

/** A phone can't look for them, so they tell of themselves. */
export const headings = new Set<Heading>()

/** `Node.DOCUMENT_POSITION_FOLLOWING` */
const FOLLOWING = 4

/** The headings of the screen that people see, from top to bottom. */
export const shownHeadings = () =>
  [...headings]
    .filter(({isOnShownScreen}) => isOnShownScreen())
    .map(({element}) => element)
    .sort((one, other) => (one.compareDocumentPosition(other) & FOLLOWING ? -1 : 1))
