/*
 * Tries the screen hooks inside a real stack: the back button is held only while the settled
 * screen has focus, and a late answer counts only while its asker is still there. Handlers for the
 * button gather in `mockHandlers` instead of reaching the platform. Effects put `isStillShown` and
 * `turnPage` into module variables, so that a test can ask and act from outside the tree.
 */
import {NavigationContainer} from '@react-navigation/native'
import {createStackNavigator} from '@react-navigation/stack'
import {act, render} from '@testing-library/react-native'
import {useEffect, useState} from 'react'
import {removeToken} from '@/store/http/tokens'
import {goBack, navigate} from './navigation'
import {navigationRef} from './navigationRef'
import {PageContext, useIsStillShown, useNoWayBack} from './screen'

/**
 * Jest lifts `jest.mock` above the other statements and lets its factory refer to outside
 * variables only if their names begin with `mock`.
 */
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
  // The settled screen is still mounted below, so it must let go on losing focus, not on
  // unmounting.
  expect(isBackHeld()).toBe(false)
  act(goBack)
  expect(isBackHeld()).toBe(true)
})

let isStillShown = () => false
let turnPage = () => {}
const Question = () => {
  const isShown = useIsStillShown()
  useEffect(() => {
    isStillShown = isShown
  })
  return null
}
/**
 * Turning the page changes only `PageContext`; the screen itself keeps its focus.
 */
const Flow = () => {
  const [isPageShowing, setPageShowing] = useState(true)
  useEffect(() => {
    turnPage = () => setPageShowing(false)
  }, [])
  return (
    <PageContext value={isPageShowing}>
      <Question />
    </PageContext>
  )
}

// Signing out moves no screen in this tree, so only the count of sign-outs can turn that answer to
// false.
test.each([
  ['waits there', () => {}, true],
  ['has gone back', goBack, false],
  ['has opened another screen', () => navigate('AddFundsStack'), false],
  ['has gone on within the flow', () => turnPage(), false],
  ['has signed out', () => void removeToken(), false],
])('a late answer reaches the page of whoever %s: %s', async (_, leave, reaches) => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="SettingsStack" component={Next} />
        <Stack.Screen name="WithdrawFunds" component={Flow} />
        <Stack.Screen name="AddFundsStack" component={Next} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  act(() => navigate('WithdrawFunds'))
  expect(isStillShown()).toBe(true)
  await act(async () => leave())
  expect(isStillShown()).toBe(reaches)
})
