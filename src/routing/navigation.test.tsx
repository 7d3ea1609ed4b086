/*
 * Runs the navigation helpers against a real container: a root stack with tabs, a nested allowance
 * stack and a plain screen. Except for the first test, which needs the shared `navigationRef` to
 * be unattached, each one mounts the tree with `show` and plays its steps with `go`. The outcome
 * is read as a list of route names from `screens`, or as the current route from `focused`.
 */
import {Text} from 'react-native'
import {createBottomTabNavigator} from '@react-navigation/bottom-tabs'
import {NavigationContainer} from '@react-navigation/native'
import {createStackNavigator} from '@react-navigation/stack'
import {act, render} from '@testing-library/react-native'
import {goBack, navigate, replace, reset, resetToTabs} from './navigation'
import {navigationRef} from './navigationRef'
import {rootNavigation} from './rootNavigation'

const Blank = () => <Text>page</Text>

const Allowance = createStackNavigator()
const AllowanceScreens = () => (
  <Allowance.Navigator>
    <Allowance.Screen name="ViewAllowance" component={Blank} />
    <Allowance.Screen name="SetAllowance" component={Blank} />
    <Allowance.Screen name="DeleteAllowanceConfirmation" component={Blank} />
  </Allowance.Navigator>
)

const Tabs = createBottomTabNavigator()
const AppTabs = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="ParentHome" component={Blank} />
    <Tabs.Screen name="ParentWallet" component={Blank} />
  </Tabs.Navigator>
)

const Root = createStackNavigator()
/**
 * `navigationInChildEnabled` lets a bare `navigate('ParentWallet')` reach a screen inside a nested
 * navigator that is already mounted. Without it the caller would have to name the parent as well.
 */
const show = () =>
  render(
    <NavigationContainer ref={navigationRef} navigationInChildEnabled>
      <Root.Navigator>
        <Root.Screen name="AppTabNavigator" component={AppTabs} />
        <Root.Screen name="AllowanceStack" component={AllowanceScreens} />
        <Root.Screen name="MyZunto" component={Blank} />
      </Root.Navigator>
    </NavigationContainer>,
  )

/**
 * Each step gets its own `act`, so that a navigator opened by one step is mounted before the next
 * step looks for a screen in it.
 */
const go = (...steps: (() => void)[]) => steps.forEach((step) => act(step))

/**
 * Lists the root's routes, then those of the navigator inside the current root route, one level
 * deep. Tabs are all listed, whichever is chosen, so only `focused` can tell which one is shown.
 */
const screens = () => {
  const root = navigationRef.getRootState()!
  const inner = root.routes[root.index].state
  return [...root.routes.map(({name}) => name), ...(inner?.routes.map(({name}) => name) ?? [])]
}
const focused = () => navigationRef.getCurrentRoute()

test('nothing happens while no container is mounted', () => {
  expect(() => go(() => navigate('MyZunto'), goBack, resetToTabs, rootNavigation.popToTop)).not.toThrow()
})

// The last step names ViewAllowance without parameters. `pop` takes the two screens above it away,
// and `merge` keeps the 'c1' it was first opened with.
test('a screen that is open already is gone back to, with what it knew', () => {
  show()
  go(
    () => navigate('AllowanceStack', {screen: 'ViewAllowance', params: {childMemberId: 'c1'}}),
    () => navigate('SetAllowance', {childMemberId: 'c1'}),
    () => navigate('DeleteAllowanceConfirmation'),
    () => navigate('AllowanceStack', {screen: 'ViewAllowance'}),
  )
  expect(screens()).toEqual(['AppTabNavigator', 'AllowanceStack', 'ViewAllowance'])
  expect(focused()).toMatchObject({name: 'ViewAllowance', params: {childMemberId: 'c1'}})
})

test('a tab is found by its name, from a screen that lies over the tabs', () => {
  show()
  // Returning to the tabs takes MyZunto off the root stack, which is why the list below lacks it.
  go(
    () => navigate('MyZunto'),
    () => navigate('ParentWallet'),
  )
  expect(screens()).toEqual(['AppTabNavigator', 'ParentHome', 'ParentWallet'])
  expect(focused()?.name).toBe('ParentWallet')
})

test('navigating to the tabs keeps the chosen one, a reset starts at the first', () => {
  show()
  go(
    () => navigate('ParentWallet'),
    () => navigate('AllowanceStack', {screen: 'SetAllowance', params: {childMemberId: 'c1'}}),
    () => navigate('AppTabNavigator'),
  )
  // The tab navigator was only covered, never removed, so its choice has survived.
  expect(focused()?.name).toBe('ParentWallet')
  // The allowance stack doesn't know AppTabNavigator, so the reset passes up to the root. The
  // route made there carries no nested state, and the tabs begin at their first one.
  go(() => navigate('AllowanceStack', {screen: 'DeleteAllowanceConfirmation'}), resetToTabs)
  expect(screens()).toEqual(['AppTabNavigator', 'ParentHome', 'ParentWallet'])
  expect(focused()?.name).toBe('ParentHome')
})

test('going back from the only screen of a stack leaves the stack', () => {
  show()
  // The inner stack has nothing to go back to, so the action passes on to the root, which drops
  // the whole AllowanceStack.
  go(() => navigate('AllowanceStack', {screen: 'SetAllowance', params: {childMemberId: 'c1'}}), goBack)
  expect(focused()?.name).toBe('ParentHome')
})

test('a confirmation stands in place of its form', () => {
  show()
  go(
    () => navigate('AllowanceStack', {screen: 'SetAllowance', params: {childMemberId: 'c1'}}),
    () => replace('DeleteAllowanceConfirmation'),
  )
  expect(screens()).toEqual(['AppTabNavigator', 'AllowanceStack', 'DeleteAllowanceConfirmation'])
  // Two routes give index 1, so SetAllowance is shown with ViewAllowance beneath it. The inner
  // stack knows both names and takes the reset itself; the root's routes stay.
  go(() => reset({name: 'ViewAllowance', params: {childMemberId: 'c2'}}, {name: 'SetAllowance'}))
  expect(screens()).toEqual(['AppTabNavigator', 'AllowanceStack', 'ViewAllowance', 'SetAllowance'])
})

test('code outside of screens resets the container, or starts all of it again', () => {
  show()
  go(
    () => navigate('ParentWallet'),
    () => rootNavigation.reset({index: 1, routes: [{name: 'AppTabNavigator'}, {name: 'MyZunto'}]}),
  )
  expect(focused()?.name).toBe('MyZunto')
  // Here `popToTop` is `restart`, which builds the root anew from its first route name. Merely
  // popping MyZunto would have left ParentWallet chosen.
  go(
    () => navigate('ParentWallet'),
    () => navigate('MyZunto'),
    rootNavigation.popToTop,
  )
  expect(screens()).toEqual(['AppTabNavigator', 'ParentHome', 'ParentWallet'])
  expect(focused()?.name).toBe('ParentHome')
})
