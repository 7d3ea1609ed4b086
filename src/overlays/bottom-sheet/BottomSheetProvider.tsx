/*
 * Keeps the sheet's content, handlers and state, and gives pages the functions to change them
 * through the context. A request only sets the state; the effect then runs two animations,
 * presence for sliding in and out and the drag's position for peeking or fully open. A finger
 * moves the position directly, and its snap point is written back to the state once it has
 * settled.
 */
import {useEffect, useRef, useState, type PropsWithChildren} from 'react'
import {Animated, Dimensions, StyleSheet, View} from 'react-native'
import {useWindowBack} from '@/platform/backButton/useWindowBack'
import {animate} from '@/platform/interactions'
import {motion} from '@/platform/motion'
import {useNativeDriver} from '@/platform/nativeDriver'
import {
  BottomSheetContext,
  BottomSheetOpenState,
  type BottomSheet,
  type BottomSheetContent,
} from './BottomSheetContext'
import {inert} from '@/overlays/focus/inert'
import {recoverFocus} from '@/overlays/focus/moveFocus'
import {setHidden} from '@/overlays/setHidden'
import {ROOM_BELOW, Sheet, SHEET_PEEKING_HEIGHT} from './Sheet'
import {springTo} from './springTo'
import {useSheetDrag} from './useSheetDrag'

const {CLOSED, FULLY_OPEN, PEEKING} = BottomSheetOpenState

const CLOSE_DURATION = 200
const DEFAULT_ANIMATE_IN_SPRING_CONFIG = {
  damping: 20,
  mass: 0.3,
  stiffness: 121.6,
  restSpeedThreshold: 0.3,
  restDisplacementThreshold: 0.3,
}

const noContent: BottomSheetContent = {
  peekContent: null,
  explanationContent: () => null,
  bottomSheetBackgroundColor: 'darkGrey',
}

/** One sheet for the whole application, drawn above every screen. */
export const BottomSheetProvider = ({children}: PropsWithChildren) => {
  const [content, setBottomSheetContent] = useState(noContent)
  // One state: a sheet that is asked for again just as it has slid away must not be removed.
  const [{openState, isMounted}, setState] = useState({openState: CLOSED, isMounted: false})
  const header = useRef<View>(null)
  const [presence] = useState(() => new Animated.Value(0))
  // Kept in refs, so setting a handler draws nothing anew and a press calls the latest one.
  const nextPress = useRef(async () => {})
  const headerPressed = useRef<(state: BottomSheetOpenState) => void>(() => {})

  // The way between the two snap points: in a window 800 high with no room below it is 800 - 120 =
  // 680, so a drag of 340 moves the position by 0.5.
  const drag = useSheetDrag(
    () => Dimensions.get('window').height - ROOM_BELOW - SHEET_PEEKING_HEIGHT,
    (point) => {
      setHidden(point === FULLY_OPEN, 'slide')
      // Closing snaps to PEEKING too, and without this check the end of that movement would bring
      // the closed sheet back.
      setState((state) => (state.openState === CLOSED ? state : {...state, openState: point}))
    },
  )
  const {snapTo} = drag

  useEffect(() => {
    if (!isMounted) return
    if (openState === CLOSED) {
      setHidden(false, 'slide')
      // Puts the position back while the sheet leaves, so that it comes up peeking next time.
      snapTo(PEEKING)
      // The sheet is removed only after a slide that ran to its end, and only if nobody has asked
      // for it meanwhile.
      animate(
        Animated.timing(presence, {
          toValue: 0,
          duration: motion.isReduced() ? 0 : CLOSE_DURATION,
          useNativeDriver,
        }),
        ({finished}) =>
          finished &&
          setState((state) => (state.openState === CLOSED ? {...state, isMounted: false} : state)),
      )
    } else {
      // What has brought the sheet up may have lost the focus, and the way on is in here.
      animate(springTo(presence, 1, DEFAULT_ANIMATE_IN_SPRING_CONFIG), () => recoverFocus(header.current))
      snapTo(openState)
    }
  }, [isMounted, openState, presence, snapTo])

  // Closing leaves isMounted as it is, since the sheet must still be there to slide out.
  const animateBottomSheetToState = (openState: BottomSheetOpenState) =>
    setState(({isMounted}) => ({openState, isMounted: isMounted || openState !== CLOSED}))

  const coversAll = openState === FULLY_OPEN
  useWindowBack(coversAll, () => animateBottomSheetToState(PEEKING))

  const sheet: BottomSheet = {
    setBottomSheetContent,
    animateBottomSheetToState,
    setOnNextPress: (handler) => void (nextPress.current = handler),
    setOnHeaderPressed: (handler) => void (headerPressed.current = handler),
    bottomSheetOpenState: openState,
  }

  return (
    <BottomSheetContext value={sheet}>
      <View style={styles.screens} {...inert(coversAll)}>
        {children}
      </View>
      {isMounted && (
        <Sheet
          header={header}
          content={content}
          openState={openState}
          presence={presence}
          drag={drag}
          onNextPress={() => nextPress.current()}
          onHeaderPress={() => headerPressed.current(openState)}
        />
      )}
    </BottomSheetContext>
  )
}

const styles = StyleSheet.create({screens: {flex: 1}})
