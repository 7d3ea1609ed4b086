/*
 * Drives the queue of deferred actions through a real stack navigator. `Producer` stands outside
 * the container and hands the queue's context to the module variable `queue`, while `Home` asks
 * for NAVIGATION items and runs them as long as it has focus. The tests put items in with `add`,
 * move the focus with `go` and read what is left with `waiting`. All three need a mounted tree, so
 * `show` has to come first.
 */
import {useContext, useEffect} from 'react'
import {Text} from 'react-native'
import {NavigationContainer} from '@react-navigation/native'
import {createStackNavigator} from '@react-navigation/stack'
import {act, render} from '@testing-library/react-native'
import {navigationRef} from '../navigationRef'
import {DeepLinkContext, DeepLinkProvider, ZuntoDeepLinkEnum, type DeepLinkItem} from './DeepLinkProvider'
import {useDeepLinks} from './useDeepLinks'

const {NAVIGATION, ENROLL_BIOMETRIC} = ZuntoDeepLinkEnum

const Home = () => {
  useDeepLinks([NAVIGATION])
  return <Text>home</Text>
}
const Other = () => <Text>other</Text>
const Stack = createStackNavigator()

let queue: React.ContextType<typeof DeepLinkContext>
const Producer = () => {
  const context = useContext(DeepLinkContext)
  // Runs again after each change of the context. Without that `waiting()` would go on reading the
  // state of the first render.
  useEffect(() => {
    queue = context
  }, [context])
  // With no kinds named and no screen around it, this call never finds an item to run.
  useDeepLinks()
  return null
}

const show = (first: 'Home' | 'Other') =>
  render(
    <DeepLinkProvider>
      <Producer />
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator initialRouteName={first}>
          <Stack.Screen name="Home" component={Home} />
          <Stack.Screen name="Other" component={Other} />
        </Stack.Navigator>
      </NavigationContainer>
    </DeepLinkProvider>,
  )

/**
 * The default is evaluated on each call, so two items with the same id still have separate mocks
 * to tell them apart.
 */
const item = (id: string, action: DeepLinkItem['action'] = jest.fn(), type = NAVIGATION) => ({
  id,
  type,
  action,
})
const add = (...items: DeepLinkItem[]) => act(async () => items.forEach((added) => queue.addDeepLink(added)))
const go = (name: string) => act(async () => navigationRef.navigate(name))
const waiting = () => queue.deepLinksState.map(({id}) => id)

test('items wait for the home screen, then run one after another', async () => {
  show('Other')
  const order: string[] = []
  let finish = () => {}
  // Stays pending until `finish` is called. Meanwhile `isRunning` keeps 'b' from starting.
  const first = item('a', () => {
    order.push('a')
    return new Promise<void>((resolve) => (finish = resolve))
  })
  await add(
    first,
    item('b', () => void order.push('b')),
  )
  expect(order).toEqual([])

  await go('Home')
  expect(order).toEqual(['a'])
  // Once 'a' resolves it is removed, and that change of the list is what starts 'b'.
  await act(async () => finish())
  expect(order).toEqual(['a', 'b'])
  expect(waiting()).toEqual([])
})

test('what another screen covers does not run, nor do kinds that nobody asked for', async () => {
  show('Home')
  await add(item('biometrics', undefined, ENROLL_BIOMETRIC))
  // `Home` stays mounted beneath `Other`, so it is the lost focus, not an unmount, that holds 'a'
  // back.
  await go('Other')
  await add(item('a'))
  expect(waiting()).toEqual(['biometrics', 'a'])
})

test('an item that is asked for again takes the place of the first', async () => {
  show('Other')
  const [stale, fresh] = [item('a'), item('a')]
  await add(stale, fresh)
  await go('Home')
  expect(stale.action).not.toHaveBeenCalled()
  expect(fresh.action).toHaveBeenCalledTimes(1)
})

test('a failed item stays, and is tried again at the next visit', async () => {
  show('Home')
  // A rejection leaves the list as it was, so nothing triggers another run until the focus comes
  // back.
  const action = jest.fn().mockRejectedValueOnce(new Error('No network')).mockResolvedValue(undefined)
  await add(item('a', action))
  expect(waiting()).toEqual(['a'])
  await go('Other')
  await act(async () => navigationRef.goBack())
  expect(action).toHaveBeenCalledTimes(2)
  expect(waiting()).toEqual([])
})
