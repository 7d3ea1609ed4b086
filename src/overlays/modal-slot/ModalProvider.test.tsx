/*
 * Runs the modal slot under fake timers and checks what it draws, which visibility events it
 * tracks and when its window may show. Each test starts with a freshly mounted provider, whose
 * slot is kept in `slot` for the helpers to drive. A test that needs another hook beside the slot
 * mounts a second provider and puts that one's slot there instead. A close that waits takes effect
 * only once the timers are run by hand.
 */
import {useState} from 'react'
import {AccessibilityInfo, Modal, Platform, Text, View} from 'react-native'
import {act, fireEvent, renderHook, screen} from '@testing-library/react-native'
import {beginInteraction} from '@/platform/interactions'
import {useOpenWindow} from '@/platform/windows'
import {analyticsService} from '@/core/analytics/analyticsService'
import {ConfirmationModal} from '../modal-contents/ConfirmationModal'
import {useModalSlot, type ModalSlot} from './ModalContext'
import {ModalProvider} from './ModalProvider'
import {useClosedWithPage} from './useClosedWithPage'

jest.mock('@/platform/blur', () => ({Blur: () => null}))

let slot: ModalSlot

const trackEvent = jest.spyOn(analyticsService, 'trackEvent')
/**
 * Boils a tracked call down to its name and state, such as 'Lock opened'.
 */
const events = () => trackEvent.mock.calls.map(([, properties]) => `${properties?.name} ${properties?.state}`)

beforeEach(() => {
  jest.useFakeTimers()
  trackEvent.mockReset()
  const {result} = renderHook(useModalSlot, {wrapper: ModalProvider})
  // Taken once and still good after later renders: both functions find the current modal through a
  // ref and set state from its latest value.
  slot = result.current
})
afterEach(() => jest.useRealTimers())

const open = (name: string, config?: Parameters<ModalSlot['openModal']>[0]['config']) =>
  act(() => slot.openModal({name, component: <Text>{name}</Text>, config}))
/**
 * Runs the timers that are pending now, but not those that they set in turn.
 */
const interactionsEnd = () => act(() => jest.runOnlyPendingTimers())

test('a close waits for running animations, unless it is told not to', () => {
  // While this interaction lasts, running the timers leaves the modal open; they must be run again
  // after its end.
  const endAnimation = beginInteraction()
  open('Lock')
  act(() => slot.closeModal())
  interactionsEnd()
  expect(screen.getByText('Lock')).toBeTruthy()
  endAnimation()
  interactionsEnd()
  expect(screen.queryByText('Lock')).toBeNull()

  open('Lock')
  act(() => slot.closeModal({overridInteractionManager: true}))
  expect(screen.queryByText('Lock')).toBeNull()
  expect(events()).toEqual(['Lock opened', 'Lock closed', 'Lock opened', 'Lock closed'])
})

// The same name twice shows that modals are told apart by identity: the first has key 1 and the
// second key 2, so the waiting close finds that its target is gone and neither hides nor tracks
// anything.
test.each(['Next', 'Uh oh!'])('a waiting close never hits the modal opened after it: %s', (next) => {
  open('Uh oh!')
  act(() => slot.closeModal())
  open(next)
  interactionsEnd()
  expect(screen.getByText(next)).toBeTruthy()
  expect(events()).toEqual(['Uh oh! opened', `${next} opened`])
})

test('a close under another name is dropped', () => {
  open('Lock')
  // The name is compared before the choice between closing now and later, so even an immediate
  // close stops there.
  act(() => slot.closeModal({name: 'Other', overridInteractionManager: true}))
  expect(screen.getByText('Lock')).toBeTruthy()
  expect(events()).toEqual(['Lock opened'])
})

test('a question about leaving a page goes with that page, and nothing else does', () => {
  const {result, rerender} = renderHook(
    ({page}: {page: number}) => {
      useClosedWithPage('Leave', page)
      return useModalSlot()
    },
    {wrapper: ModalProvider, initialProps: {page: 1}},
  )
  // From here on the helpers drive this provider; `screen` follows the latest render as well.
  slot = result.current
  open('Leave')
  rerender({page: 1})
  expect(screen.getByText('Leave')).toBeTruthy()
  rerender({page: 2})
  expect(screen.queryByText('Leave')).toBeNull()
  open('Sorry')
  // The page's cleanup does ask for a close here, but under the name 'Leave', which the open
  // 'Sorry' doesn't have.
  rerender({page: 3})
  expect(screen.getByText('Sorry')).toBeTruthy()
})

test('a function in place of the options is no options', () => {
  open('Lock')
  // Its own name, 'done', would count as another modal's and drop the close if the function were
  // read as options.
  act(() => slot.closeModal(function done() {} as never))
  interactionsEnd()
  expect(screen.queryByText('Lock')).toBeNull()
})

test('a modal that replaces one of its kind starts afresh', () => {
  const Counter = () => {
    const [presses, setPresses] = useState(0)
    return <Text onPress={() => setPresses(presses + 1)}>{presses}</Text>
  }
  const openCounter = () => act(() => slot.openModal({name: 'Counter', component: <Counter />}))
  openCounter()
  fireEvent.press(screen.getByText('0'))
  expect(screen.getByText('1')).toBeTruthy()
  // The content is keyed by the modal's key, so the same component is mounted anew and its count
  // falls from 1 to 0.
  openCounter()
  expect(screen.getByText('0')).toBeTruthy()
})

test('options hold on while a modal is replaced, and start afresh after a close', () => {
  const animation = () => screen.UNSAFE_getByType(Modal).props.animationType
  open('first', {animationType: 'none'})
  // Given no options, it inherits those of the modal still open; after a close the defaults apply
  // again, with 'fade'.
  open('second')
  expect(animation()).toBe('none')
  act(() => slot.closeModal({overridInteractionManager: true}))
  open('third')
  expect(animation()).toBe('fade')
})

test('the back button closes a static modal too', () => {
  open('Lock', {isStatic: true})
  // Static only takes away the tap beside the content; a request to close from the window still
  // closes at once, without any timers.
  act(() => screen.UNSAFE_getByType(Modal).props.onRequestClose())
  expect(screen.queryByText('Lock')).toBeNull()
})

test('on an iPhone an answer waits until the question has faded out', () => {
  const system = jest.replaceProperty(Platform, 'OS', 'ios')
  const window = () => screen.UNSAFE_getByType(Modal).props
  open('Question')
  act(() => slot.closeModal({overridInteractionManager: true}))
  open('Answer')
  // The slot is open already, but closing the question has marked its window as fading, and that
  // holds the answer back.
  expect(window().visible).toBe(false)
  // The window's own report ends the wait; without it a timer would after 700 ms.
  act(() => window().onDismiss())
  expect(window().visible).toBe(true)
  system.restore()
})

test('on an iPhone a modal waits until a screen has closed its own window, and stays when another one opens', () => {
  const system = jest.replaceProperty(Platform, 'OS', 'ios')
  const useScreen = (hasWindow: boolean) => {
    useOpenWindow(hasWindow)
    return useModalSlot()
  }
  const {result, rerender} = renderHook(useScreen, {wrapper: ModalProvider, initialProps: true})
  slot = result.current
  const isVisible = () => screen.UNSAFE_getByType(Modal).props.visible
  open('Problem')
  rerender(false)
  // The screen's window has been given up, yet it counts as open until the timers have run.
  expect(isVisible()).toBe(false)
  interactionsEnd()
  expect(isVisible()).toBe(true)
  rerender(true)
  // Another window only holds back a modal that isn't visible yet.
  expect(isVisible()).toBe(true)
  rerender(false)
  interactionsEnd()
  system.restore()
})

test('a phone’s screen reader begins with the title, and the question follows', () => {
  const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockReturnValue()
  // A test's views know nothing of each other, as a phone's do.
  Object.assign(View.prototype, {contains: () => true})
  // Plays the paragraph after the title, whose text is expected below as the title's accessibility
  // hint.
  Object.assign(Text.prototype, {nextElementSibling: {tagName: 'RN:Paragraph', textContent: 'Are you sure?'}})
  const question = <ConfirmationModal title="Log Out" body="Are you sure?" onSuccess={() => {}} />
  act(() => slot.openModal({name: 'Confirm Log Out', component: question}))
  expect(focus.mock.lastCall?.[0]).toMatchObject({props: {children: 'Log Out'}})
  expect(Text.prototype.setNativeProps).toHaveBeenLastCalledWith({accessibilityHint: 'Are you sure?'})
})
