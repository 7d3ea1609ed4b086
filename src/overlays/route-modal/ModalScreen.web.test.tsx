import {Text} from 'react-native'
import {NavigationContainer} from '@react-navigation/native'
import {createStackNavigator} from '@react-navigation/stack'
import {act, fireEvent, render, screen} from '@testing-library/react'
import {navigationRef} from '@/navigation/navigationRef'
import {useModalSlot} from '../modal-slot/ModalContext'
import {ModalProvider} from '../modal-slot/ModalProvider'
import {ModalScreen} from './ModalScreen'
import {useModal} from './useModal'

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

const Home = () => {
  const {openModal} = useModalSlot()
  const route = useModal({name: 'route'})
  const above = {name: 'Above', component: <Text>Above</Text>, config: {animationType: 'none'}} as const
  return (
    <>
      <Text onPress={() => openModal(above)}>Open above</Text>
      <Text onPress={() => route.openModal({component: <Text>Beneath</Text>})}>Open beneath</Text>
    </>
  )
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
  fireEvent.click(screen.getByText('Open above'))
  fireEvent.click(screen.getByText('Open beneath'))
  expect([isOpen('Above'), isOpen('Beneath')]).toEqual([true, true])

  pressEscape()
  expect([isOpen('Above'), isOpen('Beneath')]).toEqual([false, true])
  pressEscape()
  expect(isOpen('Beneath')).toBe(false)
})
