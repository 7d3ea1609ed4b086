/*
 * Runs a toast through four phases: hidden, fading in, shown and fading out. `openToast` and
 * `closeToast` decide by the phase, which lives in a ref so that timers and animation callbacks
 * read the current value and not that of an old render. The end of the fade-in starts the close
 * timer, and the end of the fade-out removes the content and starts a waiting toast, if there is
 * one.
 */
import {useEffect, useRef, useState, type ReactElement} from 'react'
import {Animated, Easing} from 'react-native'
import {animate, runAfterInteractions} from '@/platform/interactions'
import type {Toast} from './ToastContext'

const FADE_DURATION = 500
const SHOWN_DURATION = 3000
export const TOAST_PADDING = 15

type Phase = 'hidden' | 'fadingIn' | 'shown' | 'fadingOut'

/** One toast: a repeat while it is shown extends it, one asked for while it fades out follows it. */
export const useToast = () => {
  const [content, setContent] = useState<ReactElement | null>(null)
  const [opacity] = useState(() => new Animated.Value(0))
  const [paddingTop] = useState(() => new Animated.Value(TOAST_PADDING))
  const phase = useRef<Phase>('hidden')
  const closeTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // Holds one toast at most: a later one asked for during the same fade-out replaces it.
  const next = useRef<ReactElement | null>(null)
  const height = useRef(0)

  useEffect(() => () => clearTimeout(closeTimer.current), [])

  const fade = (toValue: number, done: Animated.EndCallback) =>
    animate(Animated.timing(opacity, {toValue, duration: FADE_DURATION, useNativeDriver: false}), done)

  const closeLater = () => {
    clearTimeout(closeTimer.current)
    closeTimer.current = setTimeout(() => closeToast(), SHOWN_DURATION)
  }

  const show = (toast: ReactElement) => {
    phase.current = 'fadingIn'
    setContent(toast)
    fade(1, ({finished}) => {
      // A toast opened during the fade-in starts a new fade on the same opacity, which stops this
      // one. Only the fade that completes may start the timer.
      if (!finished) return
      phase.current = 'shown'
      closeLater()
    })
  }

  // With a height of 60 the top padding goes from 15 to 21 in 100 ms and then springs back.
  const jump = () =>
    Animated.sequence([
      Animated.timing(paddingTop, {
        toValue: TOAST_PADDING + 0.1 * height.current,
        duration: 100,
        easing: Easing.ease,
        useNativeDriver: false,
      }),
      Animated.timing(paddingTop, {
        toValue: TOAST_PADDING,
        duration: 2000,
        easing: Easing.elastic(1),
        useNativeDriver: false,
      }),
    ]).start()

  const openToast: Toast['openToast'] = (toast) => {
    if (phase.current === 'fadingOut') {
      next.current = toast
    } else if (phase.current === 'shown') {
      closeLater()
      jump()
    } else {
      show(toast)
    }
  }

  const closeToast: Toast['closeToast'] = (onClosed) => {
    clearTimeout(closeTimer.current)
    // A close during the fade-out thus also drops the toast that waits for its end.
    next.current = null
    if (phase.current === 'fadingIn' || phase.current === 'shown') {
      phase.current = 'fadingOut'
      fade(0, () => {
        phase.current = 'hidden'
        setContent(null)
        // `show` sets the phase to `fadingIn`, so it has to come after the phase was set to
        // `hidden`.
        if (next.current) show(next.current)
        next.current = null
      })
    }
    if (onClosed) runAfterInteractions(onClosed)
  }

  /** Every jump is a tenth of the first toast's height. */
  const measure = (measured: number) => {
    // The jump changes the height and causes new layouts, so only the first measure other than
    // zero is kept.
    if (!height.current) height.current = measured
  }

  return {content, opacity, paddingTop, measure, openToast, closeToast}
}
