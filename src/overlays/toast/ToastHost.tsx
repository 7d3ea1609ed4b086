/*
 * Keeps one toast in state and gives showToast to everything below it through a context. One
 * animated value, presence, runs from 0 to 1 and drives both opacity and offset. Each toast slides
 * in, stays until a timer fires, slides out and is then removed.
 */
import {useEffect, useRef, useState, type PropsWithChildren, type ReactElement} from 'react'
import {Animated, StyleSheet} from 'react-native'
import {metrics} from '@/design-system/theme/metrics'
import {LiveRegion} from '@/design-system/components/LiveRegion'
import {useNativeDriver} from '@/platform/nativeDriver'
import {ToastHostContext} from './ToastHostContext'

const SHOWN_DURATION = 4000
const SLIDE_DURATION = 250

/** Shows one confirmation at a time at the top of the screen. */
export const ToastHost = ({children}: PropsWithChildren) => {
  const [toast, setToast] = useState<ReactElement | null>(null)
  const [presence] = useState(() => new Animated.Value(0))
  const hideTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // Stops a pending timer at unmount, so that hide doesn't run for a host that is gone.
  useEffect(() => () => clearTimeout(hideTimer.current), [])

  const slide = (toValue: number) =>
    Animated.timing(presence, {toValue, duration: SLIDE_DURATION, useNativeDriver})
  // A new toast during the slide out stops this animation, and finished is then false. Without the
  // check, setToast(null) would wipe out the toast that has just arrived.
  const hide = () => slide(0).start(({finished}) => finished && setToast(null))
  const showToast = (content: ReactElement) => {
    setToast(content)
    slide(1).start()
    // The time starts anew with each toast: one shown at 0 ms and the next at 3000 ms means hiding
    // begins at 7000 ms, not at 4000.
    clearTimeout(hideTimer.current)
    hideTimer.current = setTimeout(hide, SHOWN_DURATION)
  }

  // The toast comes down by 20 as it fades in; at a presence of 0.5 it sits 10 above its final
  // place.
  const translateY = presence.interpolate({inputRange: [0, 1], outputRange: [-20, 0]})
  return (
    <ToastHostContext value={{showToast}}>
      {children}
      <LiveRegion style={styles.place} announcement={toast}>
        <Animated.View style={{opacity: presence, transform: [{translateY}]}}>{toast}</Animated.View>
      </LiveRegion>
    </ToastHostContext>
  )
}

const styles = StyleSheet.create({
  place: {position: 'absolute', top: metrics.statusBarHeight + 20, width: '100%', zIndex: 2},
})
