/*
 * Checks on a phone's side where a screen reader is led when pages, turned parts, covers and
 * dialogs come and go. Rendered headings are given the few element properties that moveFocus
 * reads, and a spy records the order in which views get the focus. The last title and the number
 * of open dialogs live in the moveFocus module and outlast a test. So each test opens a title that
 * differs from the last one, and closes each dialog and cover it opened.
 */
import {AccessibilityInfo, Platform, TextInput, type View} from 'react-native'
import {NavigationContext} from '@react-navigation/native'
import {render} from '@testing-library/react-native'
import {headings, type HeadingElement} from '@/design-system/components/headings'
import {Text} from '@/design-system/components/Text'
import {followPage, followTurn, keepFocusInDialog, keepFocusOnCover} from './moveFocus'

const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockReturnValue()

/** A test's views know nothing of each other, as a phone's do. */
const teach = (text: string, place: number, below?: string) => {
  // The place is an index into all registered headings, counted in the order they were rendered.
  const element = [...headings][place].element as HeadingElement & {place: number}
  Object.assign(element, {
    place,
    textContent: text,
    nextElementSibling: below ? {tagName: 'RN:Paragraph', textContent: below} : null,
    // These are the DOM's flags: 4 when the other element follows, 2 when it precedes. Asked about
    // place 1, the heading at place 0 answers 4.
    compareDocumentPosition: (other: {place: number}) => (other.place > place ? 4 : 2),
    setNativeProps: jest.fn(),
  })
  return element
}

let screen: ReturnType<typeof render> | undefined

/** A screen with a title and a heading of its own, over one that it covers. */
const open = (title: string, heading: string, text: string) => {
  // Headings of the screen before would shift the places that are counted below.
  screen?.unmount()
  const page = (isFocused: boolean, texts: string[]) => (
    <NavigationContext value={{isFocused: () => isFocused} as never}>
      {texts.map((each) => (
        <Text key={each} accessibilityRole="header">
          {each}
        </Text>
      ))}
    </NavigationContext>
  )
  screen = render(
    <>
      {page(true, [title, heading])}
      {page(false, ['Home'])}
    </>,
  )
  teach('Home', 2)
  return {title: teach(title, 0), heading: teach(heading, 1, text)}
}

/**
 * followPage waits for interactions to end, so nothing is focused until the timers have run.
 */
const rest = () => jest.runAllTimers()

beforeEach(() => {
  jest.useFakeTimers()
  focus.mockClear()
})
afterEach(() => jest.useRealTimers())

test('a screen reader is led to the title of a new screen, and under the same title to what the screen says', () => {
  const form = open('Send Money', 'I want to send', '$10')
  followPage()
  rest()
  expect(focus.mock.calls).toEqual([[form.title, 'focus']])
  // The title has no text below it, so it borrows the page's own heading and the text under that,
  // joined by a full stop.
  expect(form.title.setNativeProps).toHaveBeenCalledWith({accessibilityHint: 'I want to send. $10'})

  const end = open('Send Money', 'Money Sent', 'You’ve sent $10.00 to Noah.')
  followPage()
  rest()
  expect(focus).toHaveBeenCalledTimes(2)
  // The title equals the last one, so the page's own heading is taken instead, with only the text
  // below it.
  expect(focus).toHaveBeenLastCalledWith(end.heading, 'focus')
  expect(end.heading.setNativeProps).toHaveBeenCalledWith({
    accessibilityHint: 'You’ve sent $10.00 to Noah.',
  })
})

test('a turned page is looked for within its flow, and told by its first words where it has no heading', () => {
  const {title} = open('Allowance', 'The first page', 'It is still there.')
  followPage()
  rest()
  const label = {tagName: 'RN:Paragraph', textContent: 'Weekly Pay'}
  const page = {
    tagName: 'RN:View',
    children: [{tagName: 'RN:View', children: []}, label],
    // With no heading inside the page there is no heading of its own, so the unchanged title is
    // focused again. The first words come from a search through the children: the empty view
    // yields nothing and is skipped, and the label is found.
    contains: () => false,
  }
  followPage(page as unknown as View)
  rest()
  expect(focus.mock.calls).toEqual([
    [title, 'focus'],
    [title, 'focus'],
  ])
  expect(title.setNativeProps).toHaveBeenLastCalledWith({accessibilityHint: 'Weekly Pay'})
})

test('an iPhone, which drops the hint of a text, says the words after the heading', () => {
  const system = jest.replaceProperty(Platform, 'OS', 'ios')
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReturnValue()
  const {heading} = open('Send Money', 'Money Sent', 'You’ve sent $10.00 to Noah.')
  // followTurn acts at once, without waiting for interactions, so no timers have to run.
  followTurn({contains: (element: unknown) => element === heading} as unknown as View)
  expect(focus.mock.calls).toEqual([[heading, 'focus']])
  expect(say.mock.calls).toEqual([['You’ve sent $10.00 to Noah.', {queue: true}]])
  system.restore()
})

test('what covers the screens has the focus, and then the page that came beneath it', () => {
  const cover = {contains: () => false} as unknown as View
  // A cover counts as an open dialog, so the page followed below is only remembered until uncover
  // is called.
  const uncover = keepFocusOnCover(cover)
  const {title} = open('Uncovered', 'Money Sent', 'to Noah')
  followPage()
  rest()
  expect(focus.mock.calls).toEqual([[cover, 'focus']])
  uncover()
  rest()
  expect(focus.mock.calls).toEqual([
    [cover, 'focus'],
    [title, 'focus'],
  ])

  const close = keepFocusInDialog()
  keepFocusOnCover(cover)()
  // The dialog was open first, so the cover neither takes the focus nor gives it to the page when
  // it goes.
  expect(focus).toHaveBeenCalledTimes(2)
  close()
  // Closing the dialog leads to the page once more, and that has to finish within this test.
  rest()
})

test('a field keeps the focus, and so does a dialog until it has closed', () => {
  const field = jest.spyOn(TextInput.State, 'currentlyFocusedInput')
  // Without a view every field counts as on the page, so any focused one holds the screen reader
  // back.
  field.mockReturnValue({} as never)
  open('Nickname', 'A name', 'for home')
  followPage()
  rest()
  // From here on only the open dialog can hold the focus back.
  field.mockRestore()
  const {title} = open('Profile', 'You', 'and yours')
  const close = keepFocusInDialog()
  followPage()
  rest()
  expect(focus).not.toHaveBeenCalled()

  close()
  rest()
  expect(focus.mock.calls).toEqual([[title, 'focus']])
})
