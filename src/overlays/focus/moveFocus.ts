// oxlint-disable-next-line no-restricted-imports -- draws none
import {AccessibilityInfo, Platform, TextInput, type View} from 'react-native'
import {
  headingsIn,
  shownHeadings,
  type HeadingElement,
  type PageElement,
} from '@/design-system/components/headings'
import {runAfterInteractions} from '@/platform/interactions'
import {say} from '@/platform/speech'

const focus = (view: View) => AccessibilityInfo.sendAccessibilityEvent(view, 'focus')

/** Moves a screen reader to the heading, and has the words read after it. */
const read = (heading: HeadingElement, words = '') => {
  heading.setNativeProps({accessibilityHint: words})
  focus(heading as unknown as View)
  // It drops a hint on a text.
  if (Platform.OS === 'ios' && words) say(words)
}

const isText = (element?: {tagName: string} | null) => element?.tagName === 'RN:Paragraph'

const firstText = (page: PageElement): string =>
  isText(page) ? page.textContent : (Array.from(page.children, firstText).find(Boolean) ?? '')

const textBelow = ({nextElementSibling: text}: HeadingElement) =>
  isText(text) ? text?.textContent : undefined

/** Moves a screen reader to the view, or to the heading in it, which is read with the text below. */
export const moveFocusInto = (view: View | null) => {
  if (!view) return
  const [heading] = headingsIn(view)
  if (heading) read(heading, textBelow(heading))
  else focus(view)
}

export const recoverFocus = moveFocusInto

/** A page has been turned in a part of the screen, or in a dialog. */
export const followTurn = moveFocusInto

/** A phone does this itself. */
export const returnFocus = () => {}

/** What is read with a heading: its text. A bare title has that of the page's own heading, or the page's first words. */
const beginningOf = (heading: HeadingElement, own?: HeadingElement, page?: PageElement | null) => {
  const text = textBelow(heading)
  if (text || heading === own) return text
  if (own) return textBelow(own) && `${own.textContent}. ${textBelow(own)}`
  return page ? firstText(page) : undefined
}

/** What the last page was called. */
let lastTitle: string | undefined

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
    read(heading, beginningOf(heading, own, page))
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

/**
 * What covers everything but an open dialog has the focus until what this returns is called. A phone doesn't know any
 * more where it was before, and is led to the page.
 */
export const keepFocusOnCover = (cover: View | null) => {
  if (openDialogs === 0) moveFocusInto(cover)
  const end = keepFocusInDialog()
  return () => {
    followLater ??= followPage
    end()
  }
}

/** A phone's keyboard has no focus of its own to move. */
export const followFocusOut = (_view: View | null, _onLeave: () => void) => () => {}
