import {Text} from 'react-native'
import {NavigationContainer} from '@react-navigation/native'
import {createStackNavigator} from '@react-navigation/stack'
import {act, render, screen} from '@testing-library/react'
import {navigationRef} from '@/navigation/navigationRef'
import {ModalProvider, useModalSlot, type ModalSlot} from '../modal-slot'
import {ModalScreen} from './ModalScreen'
import {useModal, type RouteModal} from './useModal'

// The test's document lays nothing out.
globalThis.ResizeObserver = class {
  observe() {}
  unobserve() {}
  disconnect() {}
}
Object.defineProperty(HTMLElement.prototype, 'innerText', {
  get(this: HTMLElement) {
    return this.textContent
  },
})

let slot: ModalSlot
let route: RouteModal

const Home = () => {
  slot = useModalSlot()
  route = useModal({name: 'route'})
  return null
}

const Stack = createStackNavigator()

const pressEscape = () =>
  act(() => {
    window.dispatchEvent(new KeyboardEvent('keydown', {key: 'Escape'}))
  })
const isOpen = (text: string) => screen.queryByText(text) !== null

test('Escape closes the app-wide modal first, and then the route modal that opened beneath it', () => {
  // Elements in route parameters are meant: the state is never stored.
  jest.spyOn(console, 'warn').mockImplementation(() => {})
  render(
    <ModalProvider>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Home" component={Home} />
          <Stack.Screen name="Modal" component={ModalScreen} options={{presentation: 'transparentModal'}} />
        </Stack.Navigator>
      </NavigationContainer>
    </ModalProvider>,
  )
  act(() => slot.openModal({name: 'Above', component: <Text>Above</Text>, config: {animationType: 'none'}}))
  act(() => route.openModal({component: <Text>Beneath</Text>}))
  expect([isOpen('Above'), isOpen('Beneath')]).toEqual([true, true])

  pressEscape()
  expect([isOpen('Above'), isOpen('Beneath')]).toEqual([false, true])
  pressEscape()
  expect(isOpen('Beneath')).toBe(false)
})
