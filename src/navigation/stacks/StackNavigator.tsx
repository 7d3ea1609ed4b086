import {use, useState, type ComponentType, type ReactNode} from 'react'
import {createStackNavigator, TransitionPresets, type StackNavigationOptions} from '@react-navigation/stack'
import {theme, type ColorName} from '@/design-system/theme/theme'
import {useClockBand} from '@/overlays/clockBand'
import {beginInteraction} from '@/platform/interactions'
import {ScreenBoundary} from '../broken/ScreenBoundary'
import {Header} from '../header/Header'
import type {HeaderParams} from '@/routing/headerParams'
import type {ScreenSource} from '../registry/ScreenSource'
import type {RouteIn, StackRoute} from '@/routing/routes'
import {SwipeContext, useHeldSwipe} from '@/routing/screen'
import {StayingScreen} from '@/routing/StayingScreen'
import {fillsScreen} from './fillsScreen'
import {lessMotion} from './lessMotion'

/** A transition that is interrupted may never report its end. */
const LONGEST_TRANSITION = 1000

let end = () => {}

/** Tasks that wait for running animations wait for a screen that slides in, too. */
const stackListeners = {
  transitionStart: () => {
    end()
    const finish = beginInteraction()
    const timer = setTimeout(finish, LONGEST_TRANSITION)
    end = () => {
      clearTimeout(timer)
      finish()
    }
  },
  transitionEnd: () => end(),
}

const Stack = createStackNavigator<Record<string, object | undefined>>()

type Content =
  | {screen: ScreenSource}
  /** A navigator of its own, whose screens draw their headers themselves. */
  | {stack: ComponentType}

type StackScreen = Content & {
  /**
   * What the header starts with, laid over what the whole stack gives. 'own': nothing, since the screen puts
   * a header of its own in place when it mounts.
   */
  header?: HeaderParams | 'own'
  /** The stack draws no header here. */
  bare?: boolean
  /** False: can't be left by swiping back. */
  gesture?: false
  /** Shows at once, without sliding in. */
  instant?: boolean
  /** The page's colour, where it isn't that of the whole stack. */
  background?: ColorName
}

/** Every screen of the stack, in its order. False: not there for now. */
export type StackScreens<Name extends StackRoute> = Record<RouteIn<Name>, StackScreen | false>

interface Props<Name extends StackRoute> {
  screens: StackScreens<Name>
  first?: RouteIn<Name>
  header?: HeaderParams
  /** Mounted and loading, but out of sight. */
  isHidden?: boolean
  background?: ColorName
}

const sliding: StackNavigationOptions = {
  ...TransitionPresets.SlideFromRightIOS,
  headerMode: 'screen',
  header: (props) => <Header {...props} />,
}

const initialParams = (screen: StackScreen, header?: HeaderParams) =>
  'stack' in screen || screen.header === 'own' ? undefined : {...header, ...screen.header}

/** The routes that can't be swiped away just now. What is held in this stack is held in the ones around it. */
const useHeldRoutes = () => {
  const holdAround = use(SwipeContext)
  const [held, setHeld] = useState<{key: string}[]>([])
  const hold = (key: string) => {
    const own = {key}
    setHeld((all) => [...all, own])
    const letGoAround = holdAround()
    return () => {
      setHeld((all) => all.filter((each) => each !== own))
      letGoAround()
    }
  }
  return {hold, isHeld: (key: string) => held.some((each) => each.key === key)}
}

const Held = ({children}: {children: ReactNode}) => {
  useHeldSwipe(true)
  return children
}

/** Stands before its screen, which may know better. */
const ClockBand = ({color}: {color?: ColorName}) => {
  useClockBand(color)
  return null
}

/** It keeps its size: a list that is laid out without one puts its first title in the wrong place. */
const unseen = {opacity: 0}

const pageColor = (name?: ColorName) => name && {backgroundColor: theme.colors[name]}

/** The one stack of the application: its screens slide in from the right, each under a header of its own. */
export const StackNavigator = <Name extends StackRoute>({
  screens,
  first,
  header,
  isHidden,
  background,
}: Props<Name>) => {
  const {hold, isHeld} = useHeldRoutes()
  return (
    <Stack.Navigator initialRouteName={first} screenListeners={stackListeners} screenOptions={sliding}>
      {Object.entries<StackScreen | false>(screens).map(
        ([name, screen]) =>
          screen && (
            <Stack.Screen
              key={name}
              name={name}
              getComponent={'stack' in screen ? () => screen.stack : screen.screen}
              initialParams={initialParams(screen, header)}
              layout={({children, route}) => (
                <SwipeContext value={() => hold(route.key)}>
                  {screen.bare && <ClockBand color={screen.background ?? background} />}
                  <ScreenBoundary>
                    <StayingScreen>
                      {screen.gesture === false ? <Held>{children}</Held> : children}
                    </StayingScreen>
                  </ScreenBoundary>
                </SwipeContext>
              )}
              options={({route}) => ({
                cardStyle: [fillsScreen, pageColor(screen.background ?? background), isHidden && unseen],
                ...lessMotion(),
                headerShown: !screen.bare && !('stack' in screen),
                ...(isHeld(route.key) && {gestureEnabled: false}),
                ...(screen.instant && {animation: 'none'}),
              })}
            />
          ),
      )}
    </Stack.Navigator>
  )
}
