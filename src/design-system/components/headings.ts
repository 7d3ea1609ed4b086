import {createContext} from 'react'
import type {View} from 'react-native'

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

/** Whether a heading stands in a dialog: it then says nothing about the screen beneath. */
export const DialogContext = createContext(false)

/** `Node.DOCUMENT_POSITION_FOLLOWING` */
const FOLLOWING = 4

const fromTopToBottom = (some: Heading[]) =>
  some
    .map(({element}) => element)
    .sort((one, other) => (one.compareDocumentPosition(other) & FOLLOWING ? -1 : 1))

/** The headings of the screen that people see, from top to bottom. */
export const shownHeadings = () => fromTopToBottom([...headings].filter((each) => each.isOnShownScreen()))

export const headingsIn = (view: View) =>
  fromTopToBottom([...headings].filter(({element}) => (view as unknown as PageElement).contains(element)))
