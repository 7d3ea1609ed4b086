import {Platform} from 'react-native'
import {TransitionPresets, type StackNavigationOptions, createStackNavigator} from '@react-navigation/stack'
import type {ComponentProps, ComponentType} from 'react'
import {ModalScreen} from '@/overlays/route-modal/ModalScreen'
import {ScreenBoundary} from '../broken/ScreenBoundary'
import {fillsScreen} from '../stacks/fillsScreen'
import {lessMotion} from '../stacks/lessMotion'

/** One screen stands in place of the other at once. */
const noAnimation: StackNavigationOptions = {animation: 'none'}

const fromBottom =
  Platform.OS === 'android'
    ? TransitionPresets.RevealFromBottomAndroid
    : TransitionPresets.ModalSlideFromBottomIOS

/** The screen comes up from the bottom edge. A browser shows it at once, like every other one. */
const modalAnimation: StackNavigationOptions =
  Platform.OS === 'web' ? noAnimation : {...fromBottom, animation: 'default'}

const Stack = createStackNavigator<Record<string, object | undefined>>()

type NavigatorProps = ComponentProps<typeof Stack.Navigator>

interface Props {
  route: 'PreOnboardingStack' | 'OnboardingStack' | 'AppStack'
  getStack: () => ComponentType
}

/**
 * When another top-level stack takes its place below an open modal, the library would leave the modal over
 * nothing.
 */
const keepsStackBelow: NavigatorProps['UNSTABLE_router'] = (original) => ({
  getStateForRouteNamesChange(state, options) {
    const changed = original.getStateForRouteNamesChange(state, options)
    const [stack] = options.routeNames
    if (changed.routes.some(({name}) => name === stack)) return changed
    const routes = [{key: stack, name: stack}, ...changed.routes]
    return {...changed, routes, index: routes.length - 1}
  },
})

/** One top-level stack, and the route that lays modals over it. */
export const RootStack = ({route, getStack}: Props) => (
  <Stack.Navigator
    UNSTABLE_router={keepsStackBelow}
    screenLayout={({children}) => <ScreenBoundary>{children}</ScreenBoundary>}
    screenOptions={{...noAnimation, headerShown: false, cardStyle: fillsScreen}}
  >
    <Stack.Screen key={route} name={route} getComponent={getStack} />
    <Stack.Screen
      name="Modal"
      getComponent={() => ModalScreen}
      options={() => ({
        ...modalAnimation,
        ...lessMotion(),
        presentation: 'transparentModal',
        cardStyle: {...fillsScreen, backgroundColor: 'transparent'},
      })}
    />
  </Stack.Navigator>
)
