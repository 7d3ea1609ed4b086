/*
 * Builds the component that stands behind each tab. Each one picks a route, a screen and, where
 * the tab has an introduction, the flag that keeps it hidden, and hands them to TabStack. Its
 * navigator is OneScreen, which lets React Navigation keep the state and draws just a header and a
 * screen. A hidden stack stays mounted, so its screen can load meanwhile and appears as soon as
 * the flag changes.
 */
import type {PropsWithChildren} from 'react'
import {StyleSheet, View} from 'react-native'
import {
  createNavigatorFactory,
  NavigationProvider,
  StackRouter,
  useNavigationBuilder,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
  type StackRouterOptions,
} from '@react-navigation/native'
import type {StackHeaderProps, StackNavigationEventMap, StackNavigationOptions} from '@react-navigation/stack'
import {inert} from '@/overlays/focus/inert'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {ScreenBoundary} from '../broken/ScreenBoundary'
import {Header} from '../header/Header'
import type {HeaderParams} from '@/routing/headerParams'
import type {ScreenSource} from '../registry/ScreenSource'
import {signedIn} from '../registry/signedInScreens'
import type {ScreenRoute} from '@/routing/routes'
import {useIsFirstVisit} from '../stacks/useIsFirstVisit'

interface Visibility {
  /** Mounted and loading, but out of sight. */
  isHidden?: boolean
}

/**
 * Fixes the type parameters once, so that options and events are typed like those of the library's
 * own stack. At run time it is useNavigationBuilder itself.
 */
const useStackOfOne = useNavigationBuilder<
  StackNavigationState<ParamListBase>,
  StackRouterOptions,
  StackActionHelpers<ParamListBase>,
  StackNavigationOptions,
  StackNavigationEventMap
>

/** Nothing ever slides over a tab's screen, so it needs none of the cards and gestures of other stacks. */
const OneScreen = ({isHidden, children}: PropsWithChildren<Visibility>) => {
  const {state, descriptors, render} = useStackOfOne(StackRouter, {children})
  // Only the first route is drawn. Whatever were pushed onto this stack would be in its state but
  // not on the screen.
  const {navigation, route, options, render: renderScreen} = descriptors[state.routes[0].key]
  // The cast hides that just these three props are given: a header that reads others, such as back
  // or layout, finds undefined.
  const header = {navigation, route, options} as StackHeaderProps
  // The builder's render supplies the context that nested navigators need. The header is drawn
  // outside the screen, so it gets a provider of its own; otherwise its navigation hooks wouldn't
  // find this route.
  return render(
    // It keeps its size: a list would take a screen without one for a page that it fills whole.
    <View style={[styles.stack, isHidden && styles.hidden]} {...inert(!!isHidden)}>
      <View style={[styles.header, options.headerTransparent && styles.above]} pointerEvents="box-none">
        <NavigationProvider navigation={navigation} route={route}>
          {options.header ? options.header(header) : <Header {...header} />}
        </NavigationProvider>
      </View>
      <View style={styles.screen}>
        <ScreenBoundary>{renderScreen()}</ScreenBoundary>
      </View>
    </View>,
  )
}

/**
 * Made once for the module, so the navigator keeps its identity between drawings. Props of
 * Stack.Navigator, isHidden among them, arrive in OneScreen.
 */
const Stack = createNavigatorFactory(OneScreen)()

/**
 * Reaches the header as part of route.params.
 */
const underWalletRow: HeaderParams = {showHeaderTitleContent: false, showWalletContent: true}

interface Props extends Visibility {
  route: ScreenRoute
  /**
   * Passed as getComponent, so it is a function that returns the component, not the component
   * itself.
   */
  screen: ScreenSource
}

/** A tab's stack: one screen under the wallet row. */
const TabStack = ({route, screen, isHidden}: Props) => (
  <Stack.Navigator isHidden={isHidden}>
    <Stack.Screen name={route} getComponent={screen} initialParams={underWalletRow} />
  </Stack.Navigator>
)

// Until its introduction has been opened, a tab's screen loads out of sight.

export const ParentHomeStackNavigator = () => (
  <TabStack
    route="ParentHome"
    screen={signedIn.ParentHomeScreen}
    isHidden={useIsFirstVisit('shownParentHomeOnboardingInterstitial')}
  />
)

/**
 * Has no introduction, so it passes no isHidden and shows at once.
 */
export const ParentWalletStackNavigator = () => (
  <TabStack route="ParentWallet" screen={signedIn.ParentWalletScreen} />
)

export const ParentSpendStackNavigator = () => (
  <TabStack
    route="ParentSpend"
    screen={signedIn.ParentSpendScreen}
    isHidden={useIsFirstVisit('shownParentSpendOnboardingInterstitial')}
  />
)

export const ParentEarnStackNavigator = () => (
  <TabStack
    route="ParentEarn"
    screen={signedIn.ParentEarnScreen}
    isHidden={useIsFirstVisit('shownParentEarnOnboardingInterstitial')}
  />
)

/**
 * Hides the screen only while the feature is on. With the feature off and the introduction
 * unopened, false && true gives false, and the other screen is seen at once.
 */
export const ParentPlayStackNavigator = () => {
  const hasPlay = useFeatureFlag('PLAY_FEATURE')
  // Asked even when the feature is off, because hooks must run in the same order at every drawing;
  // the two answers are combined only below.
  const isFirstVisit = useIsFirstVisit('shownParentPlayOnboardingInterstitial')
  return (
    <TabStack
      route="ParentPlay"
      screen={hasPlay ? signedIn.ParentPlay : signedIn.ParentPlayComingSoon}
      isHidden={hasPlay && isFirstVisit}
    />
  )
}

export const ChildHomeStackNavigator = () => <TabStack route="ChildHome" screen={signedIn.ChildHome} />

export const ChildWalletStackNavigator = () => (
  <TabStack
    route="ChildWallet"
    screen={signedIn.ChildWalletScreen}
    isHidden={useIsFirstVisit('shownChildWalletOnboardingInterstitial')}
  />
)

export const ChildEarnStackNavigator = () => (
  <TabStack
    route="ChildEarn"
    screen={signedIn.ChildEarn}
    isHidden={useIsFirstVisit('shownChildEarnOnboardingInterstitial')}
  />
)

/**
 * Follows the same rule as the parents' Play tab, with the child's own flag and screens.
 */
export const ChildPlayStackNavigator = () => {
  const hasPlay = useFeatureFlag('PLAY_FEATURE')
  const isFirstVisit = useIsFirstVisit('shownChildPlayOnboardingInterstitial')
  return (
    <TabStack
      route="ChildPlay"
      screen={hasPlay ? signedIn.ChildPlayScreen : signedIn.ChildPlayComingSoon}
      isHidden={hasPlay && isFirstVisit}
    />
  )
}

/**
 * The header comes before the screen in the tree, so it needs the zIndex to be painted over it. A
 * transparent header also leaves the flow, and the screen then starts at the top edge beneath it.
 */
const styles = StyleSheet.create({
  stack: {flex: 1, overflow: 'hidden'},
  hidden: {opacity: 0, pointerEvents: 'none'},
  header: {zIndex: 1},
  above: {position: 'absolute', top: 0, left: 0, right: 0},
  screen: {flex: 1},
})
