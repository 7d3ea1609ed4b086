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
import {ScreenBoundary} from '../broken/ScreenBoundary'
import {Header} from '../header/Header'
import type {HeaderParams} from '../headerParams'
import type {ScreenSource} from '../registry/ScreenSource'
import type {ScreenRoute} from '../routes'

interface Visibility {
  /** Mounted and loading, but out of sight. */
  isHidden?: boolean
}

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
  const {navigation, route, options, render: renderScreen} = descriptors[state.routes[0].key]
  const header = {navigation, route, options} as StackHeaderProps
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

const styles = StyleSheet.create({
  stack: {flex: 1, overflow: 'hidden'},
  hidden: {opacity: 0, pointerEvents: 'none'},
  header: {zIndex: 1},
  above: {position: 'absolute', top: 0, left: 0, right: 0},
  screen: {flex: 1},
})

const Stack = createNavigatorFactory(OneScreen)()

const underWalletRow: HeaderParams = {showHeaderTitleContent: false, showWalletContent: true}

interface Props extends Visibility {
  route: ScreenRoute
  screen: ScreenSource
}

/** A tab's stack: one screen under the wallet row. */
export const TabStack = ({route, screen, isHidden}: Props) => (
  <Stack.Navigator isHidden={isHidden}>
    <Stack.Screen name={route} getComponent={screen} initialParams={underWalletRow} />
  </Stack.Navigator>
)
