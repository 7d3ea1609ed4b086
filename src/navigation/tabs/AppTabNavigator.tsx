import type {ComponentProps, ComponentType} from 'react'
import {createBottomTabNavigator} from '@react-navigation/bottom-tabs'
import {enableScreens} from 'react-native-screens'
import {useAppSelector} from '@/store/hooks'
import {getCurrentUserType} from '@/store/members/selectors'
import type {RouteName} from '../routes'
import {BottomTabBar} from '../tab-bar/BottomTabBar'
import {TabBarLabels, type TabBarLabel} from '../tab-bar/tabBarLabels'
import {EARN_SCREEN_TAB_PRESS} from './earnTabPress'
import {PausedStore} from './PausedStore'
import {useIsTabChosen} from './useIsTabChosen'
import * as stacks from './tabStacks'
import {useFamilyNews} from './useFamilyNews'

// Off by default in a browser, where the other tabs would stay beneath, within a keyboard's reach.
enableScreens()

const Tabs = createBottomTabNavigator<Record<string, object | undefined>>()

interface TabRow {
  route: RouteName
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
