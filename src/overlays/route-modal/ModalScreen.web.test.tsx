/*
 * Tests in a browser-like document how a route modal and the app-wide modal share Escape, and how
 * their dialogs are announced. Home offers one text to open each kind, inside the same nesting of
 * providers for both: the app-wide provider surrounds the navigator, so its modal doesn't depend
 * on the routes. Each test starts from a fresh render with both closed.
 */
import {Text} from 'react-native'
import {NavigationContainer} from '@react-navigation/native'
import {createStackNavigator} from '@react-navigation/stack'
import {act, fireEvent, render, screen} from '@testing-library/react'
import {navigationRef} from '@/routing/navigationRef'
import {SafeAreaProvider} from '@/platform/safeArea'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {ConfirmationModal} from '../modal-contents/ConfirmationModal'
import {useModalSlot} from '../modal-slot/ModalContext'
import {ModalProvider} from '../modal-slot/ModalProvider'
import {Modal} from '../route-modal-contents/Modal'
import {ModalScreen} from './ModalScreen'
import {useModal} from './useModal'

// The test's document lays nothing out.
globalThis.ResizeObserver = class {
  observe() {}
  unobserve() {}
  disconnect() {}
}

/**
 * Passed as an element, not a component. Its button has no handler, so in these tests it is Escape
 * that closes the modal.
 */
const uhOh = (
  <Modal.Card>
    <Text accessibilityRole="header">Uh oh!</Text>
    <Text>Please try again.</Text>
    <ZuntoButton label="Close" />
  </Modal.Card>
)

const Home = () => {
  const {openModal} = useModalSlot()
  const route = useModal({name: 'ErrorModal'})
  const question = <ConfirmationModal title="Log Out" body="Are you sure?" onSuccess={() => {}} />
  // Without an animation the tests can look for the modal right after Escape, with no wait for it
  // to fade.
  const above = {name: 'Confirm', component: question, config: {animationType: 'none'}} as const
  return (
    <>
      <Text onPress={() => openModal(above)}>Open above</Text>
      <Text onPress={() => route.openModal({component: uhOh})}>Open beneath</Text>
    </>
  )
}

const Stack = createStackNavigator()

/**
 * Handed over as the initial metrics, because nothing here is laid out that could be measured.
 */
const wholeWindow = {
  frame: {x: 0, y: 0, width: 375, height: 812},
  insets: {top: 0, bottom: 0, left: 0, right: 0},
}

/**
 * The act call also flushes effects. The second Escape depends on that: ModalScreen subscribes to
 * the back button in an effect, after the app-wide modal has closed.
 */
const pressEscape = () =>
  act(() => {
    window.dispatchEvent(new KeyboardEvent('keydown', {key: 'Escape'}))
  })
/**
 * Uses queryByText, which returns null for a missing text where getByText would throw.
 */
const isOpen = (text: string) => screen.queryByText(text) !== null

beforeEach(() => {
  // Elements in route parameters are meant: the state is never stored.
  jest.spyOn(console, 'warn').mockImplementation(() => {})
  render(
    <SafeAreaProvider initialMetrics={wholeWindow}>
      <ModalProvider>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator>
            <Stack.Screen name="Home" component={Home} />
            <Stack.Screen name="Modal" component={ModalScreen} options={{presentation: 'transparentModal'}} />
          </Stack.Navigator>
        </NavigationContainer>
      </ModalProvider>
    </SafeAreaProvider>,
  )
})

test('Escape closes the app-wide modal first, and then the route modal that opened beneath it', () => {
  fireEvent.click(screen.getByText('Open above'))
  // The route modal opens last and still lies beneath, so the order of opening can't be what
  // decides who gets Escape. The click reaches the text although a modal covers it, as fireEvent
  // goes straight to the node.
  fireEvent.click(screen.getByText('Open beneath'))
  expect([isOpen('Log Out'), isOpen('Uh oh!')]).toEqual([true, true])

  // While the app-wide modal is open, ModalScreen has no subscription, so this press leaves the
  // route modal alone.
  pressEscape()
  expect([isOpen('Log Out'), isOpen('Uh oh!')]).toEqual([false, true])
  pressEscape()
  expect(isOpen('Uh oh!')).toBe(false)
})

// The first column completes the text to click, such as Open above. The route modal is opened
// without a label, so its name has to come from the heading inside.
test.each([
  ['above', 'Log Out', 'Are you sure?'],
  ['beneath', 'Uh oh!', 'Please try again.'],
])('the dialog %s is called by its title and described by its question', (place, name, description) => {
  fireEvent.click(screen.getByText(`Open ${place}`))
  expect(screen.getByRole('dialog', {name, description})).toBeTruthy()
})
