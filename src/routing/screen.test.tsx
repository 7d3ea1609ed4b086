import {NavigationContainer} from '@react-navigation/native'
import {createStackNavigator} from '@react-navigation/stack'
import {act, render} from '@testing-library/react-native'
import {goBack, navigate} from './navigation'
import {navigationRef} from './navigationRef'
import {useNoWayBack} from './screen'

const mockHandlers = new Set<() => boolean>()
jest.mock('@/platform/backButton', () => ({
  backButton: {
    subscribe: (handler: () => boolean) => {
      mockHandlers.add(handler)
      return () => mockHandlers.delete(handler)
    },
  },
}))
const isBackHeld = () => [...mockHandlers].some((handle) => handle())

const Settled = () => {
  useNoWayBack()
  return null
}
const Next = () => null
const Stack = createStackNavigator()

test('what is settled holds the back button only while it is shown', () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="IDVFailedScreen" component={Settled} />
        <Stack.Screen name="OnboardParentVQLAccount" component={Next} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  expect(isBackHeld()).toBe(true)
  act(() => navigate('OnboardParentVQLAccount'))
  expect(isBackHeld()).toBe(false)
  act(goBack)
  expect(isBackHeld()).toBe(true)
})
