/*
 * Runs the real tab navigator on a real store, with each signed-in screen replaced by a small
 * component that records its draws and what it sees. The tests cover which tabs a member gets,
 * when a tab's introduction lets it show, and how tabs out of focus are paused and catch up. The
 * records are shared by the whole file, so tests compare with an earlier count or empty a record
 * first.
 */
import {useCallback, useEffect} from 'react'
import {Text} from 'react-native'
import {NavigationContainer, useFocusEffect, useIsFocused} from '@react-navigation/native'
import {act, fireEvent, screen} from '@testing-library/react-native'
import {useAppSelector} from '@/store/hooks'
import {setStorageItem} from '@/store/storage/actions'
import {renderWithStore, signedInAs, storeAfter, withFlags} from '@/store/testing/renderWithStore'
import {AppTabNavigator} from './AppTabNavigator'
import {EARN_SCREEN_TAB_PRESS} from '@/routing/earnTabPress'

const mockDraws: Record<string, number> = {}

// Jest hoists this above the constants below. The proxy therefore calls mockScreen only when a
// screen is asked for, and the mock prefix is what lets the factory refer to it.
jest.mock('../registry/signedInScreens', () => ({
  signedIn: new Proxy({}, {get: (_, name: string) => () => mockScreen(name)}),
}))

/**
 * One component for each name: a new function at every request would be another type to React,
 * which would mount the screen afresh.
 */
const screens: Record<string, () => React.JSX.Element> = {}
const mockSeen: Record<string, string[]> = {}
const mockSee = (name: string, what: string) => {
  mockSeen[name] = [...(mockSeen[name] ?? []), what]
}
/** Each screen shows a value of the store, counts how often it is drawn, and tells what it sees in focus. */
const mockScreen = (name: string) =>
  (screens[name] ??= () => {
    const username = useAppSelector((state) => state.storage.data.username)
    mockDraws[name] = (mockDraws[name] ?? 0) + 1
    const isFocused = useIsFocused()
    // A screen can learn of its focus by this event or by the value of useIsFocused below. Both
    // are recorded, as each could meet an outdated store.
    useFocusEffect(useCallback(() => mockSee(name, `event: ${username}`), [username]))
    useEffect(() => {
      if (isFocused) mockSee(name, `value: ${username}`)
    }, [isFocused, username])
    return <Text>{`${name} of ${username || 'nobody'}`}</Text>
  })

const show = (userType: 'Parent' | 'Child') =>
  renderWithStore(
    <NavigationContainer>
      <AppTabNavigator />
    </NavigationContainer>,
    storeAfter(...signedInAs({memberId: 'm1', userType})),
  )

const tab = (name: string) => screen.getByRole('tab', {name})

test.each([
  ['Parent', 'Home', 'shownParentHomeOnboardingInterstitial'],
  ['Parent', 'Wallet', undefined],
  ['Parent', 'Spend', 'shownParentSpendOnboardingInterstitial'],
  ['Parent', 'Earn', 'shownParentEarnOnboardingInterstitial'],
  ['Parent', 'Play', 'shownParentPlayOnboardingInterstitial'],
  ['Child', 'Home', undefined],
  ['Child', 'Wallet', 'shownChildWalletOnboardingInterstitial'],
  ['Child', 'Earn', 'shownChildEarnOnboardingInterstitial'],
  ['Child', 'Play', 'shownChildPlayOnboardingInterstitial'],
] as const)('%s, %s: out of sight, header included, until %s', (userType, label, flag) => {
  const store = show(userType)
  // Without the feature the Play tabs show their other screen, which is never hidden, and the rows
  // that expect no header at first would fail.
  act(() => void store.dispatch(withFlags({PLAY_FEATURE: true})))
  fireEvent.press(tab(label))
  // A function, because the header has to be looked up again after the flag is stored. Headers
  // that are hidden from accessibility aren't found.
  const header = () => screen.queryAllByRole('button', {name: 'Settings'})
  expect(header()).toHaveLength(flag ? 0 : 1)
  if (flag) act(() => void store.dispatch(setStorageItem({key: flag, value: true})))
  expect(header()).toHaveLength(1)
})

test.each([
  ['Parent', ['Home', 'Wallet', 'Spend', 'Earn', 'Play']],
  ['Child', ['Home', 'Wallet', 'Earn', 'Play']],
] as const)('a %s has the tabs %s', (userType, labels) => {
  show(userType)
  expect(screen.getAllByRole('tab').map(({props}) => props.accessibilityLabel)).toEqual(labels)
})

test('a tab that is not shown stands still until it is shown again', async () => {
  const store = show('Parent')
  fireEvent.press(tab('Wallet'))
  // Lets the drawing that the change of tab causes come to an end before the draws are counted.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)))
  const before = {...mockDraws}
  act(() => void store.dispatch(setStorageItem({key: 'username', value: 'ada'})))

  expect(mockDraws.ParentHomeScreen).toBe(before.ParentHomeScreen)
  // The shown tab draws exactly once more, which proves that the change did reach the store.
  expect(mockDraws.ParentWalletScreen).toBe(before.ParentWalletScreen + 1)

  fireEvent.press(tab('Home'))
  // The introduction of Home hasn't been opened here, so its screen is still hidden and a plain
  // query would miss it.
  expect(screen.getByText('ParentHomeScreen of ada', {includeHiddenElements: true})).toBeTruthy()
})

test('a screen that comes into focus sees the store as it is now, and acts once', async () => {
  const store = show('Parent')
  fireEvent.press(tab('Wallet'))
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)))
  act(() => void store.dispatch(setStorageItem({key: 'username', value: 'ada'})))
  // Drops what was seen before, so that only the return to Home is recorded.
  mockSeen.ParentHomeScreen = []
  fireEvent.press(tab('Home'))
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)))
  // Sorted, as the order of the two doesn't matter. A pause that ended one drawing too late would
  // add an entry with the old name.
  expect(mockSeen.ParentHomeScreen.sort()).toEqual(['event: ada', 'value: ada'])
})

test('every press of Earn is told, also when it is shown already', () => {
  const heard = jest.fn()
  const end = EARN_SCREEN_TAB_PRESS.subscribe(heard)
  show('Child')
  fireEvent.press(tab('Earn'))
  fireEvent.press(tab('Earn'))
  fireEvent.press(tab('Play'))
  end()
  // Two presses of Earn count, though the second navigates nowhere; the press of Play doesn't.
  expect(heard).toHaveBeenCalledTimes(2)
})
