import {
  useEffect,
  useState,
  type PropsWithChildren,
  useEffectEvent,
  useSyncExternalStore,
  type ComponentProps,
  type ComponentType,
} from 'react'
import {Provider, useStore} from 'react-redux'
import {type BottomTabNavigationProp, createBottomTabNavigator} from '@react-navigation/bottom-tabs'
import {useIsFocused} from '@react-navigation/native'
import {enableScreens} from 'react-native-screens'
import {images} from '@/design-system/assets/images'
import {runAfterInteractions} from '@/platform/interactions'
import {keepAtHand} from '@/platform/pictures'
import {push} from '@/platform/push'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {fetchFamilyNews} from '@/store/members/familyNews'
import {getCurrentUserType} from '@/store/members/selectors'
import {readNow} from '@/store/requests/stale'
import {useFreshWhenSeen} from '@/store/requests/useFreshWhenSeen'
import type {RouteIn} from '@/routing/routes'
import {BottomTabBar} from '../tab-bar/BottomTabBar'
import {TabBarLabels, type TabBarLabel} from '../tab-bar/tabBarLabels'
import {EARN_SCREEN_TAB_PRESS} from '@/routing/earnTabPress'
import {createPausableStore} from './pausableStore'
import * as stacks from './tabStacks'
import {useMembersReturn} from '@/routing/useMembersReturn'

/**
 * While paused, what is inside sees the store as it was, so it doesn't redraw when the store changes. It catches up
 * in the very drawing that ends the pause: whatever acts on coming into focus finds the store as it is now.
 */
const PausedStore = ({isPaused, children}: PropsWithChildren<{isPaused: boolean}>) => {
  'use no memo' // asks the pausable store, which changes by itself
  const store = useStore()
  const [pausable, setPausable] = useState(() => createPausableStore(store))
  const [wasPaused, setWasPaused] = useState(isPaused)
  if (wasPaused !== isPaused) {
    setWasPaused(isPaused)
    if (!isPaused && pausable.isBehind()) setPausable(createPausableStore(store))
  }
  useEffect(() => pausable.setPaused(isPaused), [pausable, isPaused])
  return <Provider store={pausable.store}>{children}</Provider>
}

/**
 * Asks what the others have done whenever a push tells that something has happened, or somebody comes back; and what
 * became of the member's own money when nobody knows.
 */
const useFamilyNews = () => {
  const dispatch = useAppDispatch()
  const ask = () => void dispatch(readNow(fetchFamilyNews, 'family', 'money'))
  const hear = useEffectEvent(ask)
  useEffect(() => push.subscribe(() => hear()), [])
  useMembersReturn(ask)
  useFreshWhenSeen(['family', 'money'], fetchFamilyNews)
}

type Navigation = BottomTabNavigationProp<Record<string, object | undefined>>

/** Stays true while another stack lies over the tabs. */
const useIsTabChosen = (navigation: Navigation, key: string) => {
  // Draws again in the very drawing that brings the tab into focus; the events come after it.
  useIsFocused()
  return useSyncExternalStore(
    (listener) => {
      const ends = [navigation.addListener('focus', listener), navigation.addListener('blur', listener)]
      return () => ends.forEach((end) => end())
    },
    () => {
      const {routes, index} = navigation.getState()
      return routes[index].key === key
    },
  )
}

// Off by default in a browser, where the other tabs would stay beneath, within a keyboard's reach.
enableScreens()

const Tabs = createBottomTabNavigator<Record<string, object | undefined>>()

interface TabRow {
  route: RouteIn<'AppTabNavigator'>
  label: TabBarLabel
  stack: ComponentType
}

const PARENT_TABS: TabRow[] = [
  {route: 'ParentHomeStack', label: TabBarLabels.HOME, stack: stacks.ParentHomeStackNavigator},
  {route: 'ParentWalletStack', label: TabBarLabels.WALLET, stack: stacks.ParentWalletStackNavigator},
  {route: 'ParentSpendStack', label: TabBarLabels.SPEND, stack: stacks.ParentSpendStackNavigator},
  {route: 'ParentEarnStack', label: TabBarLabels.EARN, stack: stacks.ParentEarnStackNavigator},
  {route: 'ParentPlayStack', label: TabBarLabels.PLAY, stack: stacks.ParentPlayStackNavigator},
]

const CHILD_TABS: TabRow[] = [
  {route: 'ChildHomeStack', label: TabBarLabels.HOME, stack: stacks.ChildHomeStackNavigator},
  {route: 'ChildWalletStack', label: TabBarLabels.WALLET, stack: stacks.ChildWalletStackNavigator},
  {route: 'ChildEarnStack', label: TabBarLabels.EARN, stack: stacks.ChildEarnStackNavigator},
  {route: 'ChildPlayStack', label: TabBarLabels.PLAY, stack: stacks.ChildPlayStackNavigator},
]

type LayoutProps = Parameters<NonNullable<ComponentProps<typeof Tabs.Navigator>['screenLayout']>>[0]

const TabLayout = ({navigation, route, children}: LayoutProps) => {
  const isChosen = useIsTabChosen(navigation, route.key)
  return <PausedStore isPaused={!isChosen}>{children}</PausedStore>
}

export const AppTabNavigator = () => {
  const tabs = useAppSelector(getCurrentUserType) === 'Child' ? CHILD_TABS : PARENT_TABS
  useFamilyNews()
  useEffect(() => runAfterInteractions(() => keepAtHand(() => Object.values(images))).cancel, [])
  return (
    <Tabs.Navigator
      screenOptions={{headerShown: false}}
      tabBar={(props) => <BottomTabBar {...props} />}
      screenLayout={(props) => <TabLayout {...props} />}
    >
      {tabs.map(({route, label, stack}) => (
        <Tabs.Screen
          key={route}
          name={route}
          getComponent={() => stack}
          options={{tabBarLabel: label}}
          listeners={label === TabBarLabels.EARN ? {tabPress: EARN_SCREEN_TAB_PRESS.send} : undefined}
        />
      ))}
    </Tabs.Navigator>
  )
}
