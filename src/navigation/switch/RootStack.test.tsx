/*
 * Checks how RootStack swaps one root stack for another inside a live NavigationContainer. Each
 * test renders root with one route, rerenders it with the other and reads the outcome from
 * navigationRef.
 */
import {Text} from 'react-native'
import {CommonActions, NavigationContainer} from '@react-navigation/native'
import {createStackNavigator} from '@react-navigation/stack'
import {act, render} from '@testing-library/react-native'
import {resetToSignIn} from '@/routing/navigation'
import {navigationRef} from '@/routing/navigationRef'
import {RootStack} from './RootStack'

const Blank = () => <Text>page</Text>
const SignedOut = createStackNavigator()
const OnboardingStack = () => (
  <SignedOut.Navigator>
    <SignedOut.Screen name="Welcome" component={Blank} />
    <SignedOut.Screen name="SignIn" component={Blank} />
  </SignedOut.Navigator>
)
/**
 * A rerender updates the same container instead of mounting a new one, so navigation state can
 * outlast the swap.
 */
const root = (route: 'OnboardingStack' | 'AppStack') => (
  <NavigationContainer ref={navigationRef}>
    <RootStack route={route} getStack={() => (route === 'AppStack' ? Blank : OnboardingStack)} />
  </NavigationContainer>
)
const routes = () => navigationRef.getRootState()?.routes.map(({name}) => name)

test('another stack takes the place of the one that went', () => {
  const {rerender} = render(root('OnboardingStack'))
  rerender(root('AppStack'))
  // A single entry shows that the old route is gone and not merely covered.
  expect(routes()).toEqual(['AppStack'])
})

test('a modal that is open stays open, over the new stack', () => {
  const {rerender} = render(root('AppStack'))
  act(() => navigationRef.dispatch(CommonActions.navigate('Modal', {name: 'Session', component: Blank})))
  rerender(root('OnboardingStack'))
  // The new stack takes index 0, beneath the modal; going back then closes the modal and lands on
  // Welcome, the first screen declared.
  expect(routes()).toEqual(['OnboardingStack', 'Modal'])
  act(() => navigationRef.goBack())
  expect(navigationRef.getCurrentRoute()?.name).toBe('Welcome')
})

test('after a sign-out the way to sign-in waits for its stack', () => {
  const {rerender} = render(root('AppStack'))
  // Called while AppStack is still mounted, when no SignIn route exists yet, so the target and its
  // params have to last until the rerender brings OnboardingStack.
  act(() => resetToSignIn({username: 'ada'}))
  rerender(root('OnboardingStack'))
  expect(navigationRef.getCurrentRoute()).toMatchObject({name: 'SignIn', params: {username: 'ada'}})
  // A length of 1 means that SignIn stands alone in the nested stack, with no Welcome under it to
  // go back to.
  expect(navigationRef.getRootState()?.routes[0].state?.routes).toHaveLength(1)
})
