// oxlint-disable-next-line no-restricted-imports -- draws none
import {AccessibilityInfo, TextInput, type View} from 'react-native'
import {shownHeadings, type HeadingElement, type PageElement} from '@/design-system/components/headings'
import {runAfterInteractions} from '@/platform/interactions'

const focus = (view: View) => AccessibilityInfo.sendAccessibilityEvent(view, 'focus')

/** Moves a screen reader to the view, or to the title in it. */
export const moveFocusInto = (view: View | null, title?: View | null) => {
  const target = title ?? view
  if (target) focus(target)
}

export const recoverFocus = moveFocusInto

/** A phone does this itself. */
export const returnFocus = () => {}

/** What the last page was called. */
let lastTitle: string | undefined

const isText = (element?: {tagName: string} | null) => element?.tagName === 'RN:Paragraph'

const firstText = (page: PageElement): string =>
  isText(page) ? page.textContent : (Array.from(page.children, firstText).find(Boolean) ?? '')

const textBelow = ({nextElementSibling: text}: HeadingElement) =>
  isText(text) ? text?.textContent : undefined

/** What is read with a heading: its text. A bare title has that of the page's own heading, or the page's first words. */
const beginningOf = (heading: HeadingElement, own?: HeadingElement, page?: PageElement | null) => {
  const text = textBelow(heading)
  if (text || heading === own) return text
  if (own) return textBelow(own) && `${own.textContent}. ${textBelow(own)}`
  return page ? firstText(page) : undefined
}

let openDialogs = 0
/** Leads to the page that came while a dialog had the focus. */
let followLater: (() => void) | undefined

/**
 * Leads a screen reader to the title of a new page, or to the page's own heading where the title is the same as before,
 * and has the beginning of the page read with it: a phone would leave it wherever it was.
 */
export const followPage = (view?: View | null) =>
  void runAfterInteractions(() => {
    if (openDialogs > 0) {
      followLater = () => followPage(view)
      return
    }
    const page = view as unknown as PageElement | null | undefined
    const isOnPage = (element: unknown) => !page || page.contains(element)
    const [title, ...others] = shownHeadings()
    const own = others.find(isOnPage)
    const isNew = title?.textContent !== lastTitle
    lastTitle = title?.textContent
    const heading = isNew ? title : (own ?? title)
    // The keyboard may still belong to a field of the page before.
    const field = TextInput.State.currentlyFocusedInput()
    if (!heading || (field && isOnPage(field))) return
    heading.setNativeProps({accessibilityHint: beginningOf(heading, own, page) ?? ''})
    focus(heading as unknown as View)
  })

/** The tab that was pressed keeps it. */
export const followTab = () => {}

/** A dialog or an introduction has opened, and keeps the focus until what this returns is called. */
export const keepFocusInDialog = () => {
  openDialogs += 1
  return () => {
    openDialogs -= 1
    if (openDialogs > 0) return
    followLater?.()
    followLater = undefined
  }
}

/** A phone's keyboard has no focus of its own to move. */
export const followFocusOut = (_view: View | null, _onLeave: () => void) => () => {}
