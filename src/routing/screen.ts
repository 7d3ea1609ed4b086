import {createContext, use, useEffect, useEffectEvent, useRef, useState} from 'react'
import {
  NavigationContext,
  useIsFocused,
  useNavigation,
  useRoute,
  type NavigationAction,
  type NavigationProp,
} from '@react-navigation/native'
import {countSignOuts} from '@/store/http/tokens'
import type {HeaderParams} from './headerParams'
import type {ScreenParams, ScreenRoute} from './routes'
import {useBackButton} from './useBackButton'

type AnyNavigation = NavigationProp<Record<string, object | undefined>>

/** The parameters that a screen was opened with: `const {childMemberId} = useScreenParams('SendMoney')`. */
export const useScreenParams = <Name extends ScreenRoute>(_name: Name) =>
  (useRoute().params ?? {}) as Readonly<ScreenParams[Name] & HeaderParams>

/** A function that changes the shared header of this screen: title, back and close elements. */
export const useSetHeader = () => {
  const navigation = useNavigation<AnyNavigation>()
  return (params: HeaderParams) => navigation.setParams(params)
}

/** Whether people are on this page of a flow. */
export const PageContext = createContext(true)

/**
 * A function that tells whether people are still on this screen, and on this page of its flow. What was asked there and
 * is answered later leads nobody away, and opens nothing over what they do then.
 */
export const useIsStillShown = () => {
  const navigation = use(NavigationContext)
  const isOnPage = use(PageContext)
  const [session] = useState(countSignOuts)
  const isShown = useRef(isOnPage)
  useEffect(() => {
    isShown.current = isOnPage
  }, [isOnPage])
  return () => isShown.current && navigation?.isFocused() !== false && countSignOuts() === session
}

/** A function that closes this very screen, and leaves a modal standing that has opened above it. */
export const useCloseScreen = () => {
  const navigation = useNavigation()
  return () => navigation.goBack()
}

/**
 * Hears that this screen is about to be removed, by whatever way. `stop` keeps it; the stopped step can be
 * taken later with `proceed`, which asks nobody again.
 */
export const useBeforeRemove = (
  listener: (removal: {action: NavigationAction; stop: () => void; proceed: () => void}) => void,
) => {
  const navigation = useNavigation<AnyNavigation>()
  const heard = useEffectEvent(listener)
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        const {action} = event.data
        heard({action, stop: () => event.preventDefault(), proceed: () => navigation.dispatch(action)})
      }),
    [navigation],
  )
}

/** Holds the swipe that would take the screen around it away; what it returns lets go. */
export const SwipeContext = createContext<() => () => void>(() => () => {})

/** While it is held, nobody leaves this screen by swiping back, nor the stacks that it stands in. */
export const useHeldSwipe = (isHeld: boolean) => {
  const hold = useEffectEvent(use(SwipeContext))
  const isFocused = useIsFocused()
  const holds = isHeld && isFocused
  useEffect(() => (holds ? hold() : undefined), [holds])
}

/** Keeps people from going back, by the phone's button or by swiping, to what is settled for good. */
export const useNoWayBack = () => {
  useBackButton(() => true)
  useHeldSwipe(true)
}
