/*
 * Takes one bubble from request to removal. A request passes the throttle, is measured within the
 * container, gets an anchor and slides in; closing waits for onDismissAsync and slides out. The
 * phase ref decides which step may run, while the state tells React what to draw. The caller must
 * attach container to a mounted view, or nothing opens.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {Animated, type View} from 'react-native'
import {addModalBreadcrumb} from '@/core/tracking/breadcrumbs'
import {backButton} from '@/platform/backButton'
import {animate} from '@/platform/interactions'
import {measureWithin} from '@/platform/measure'
import {useNativeDriver} from '@/platform/nativeDriver'
import type {BubbleAnchor, MessageBubbleParams} from './MessageBubbleContext'
import {chooseAnchor, isAbove, type ScreenArea} from './placement'

/** The first call runs at once; those that follow within the window become one, with the latest argument. */
const throttle = <T>(run: (argument: T) => void, window: number) => {
  let timer: ReturnType<typeof setTimeout> | undefined
  let latest: {argument: T} | undefined

  const endWindow = () => {
    // Cleared first, so that without a held call the next one runs at once; a held call opens a
    // window of its own.
    timer = undefined
    if (latest) call(latest.argument)
  }
  const call = (argument: T) => {
    latest = undefined
    // Set before run, so that a call made from inside it is held.
    timer = setTimeout(endWindow, window)
    run(argument)
  }
  return (argument: T) => {
    if (timer) latest = {argument}
    else call(argument)
  }
}

export const defaultBubbleWidth = 220
const THROTTLE = 150
const PAUSE = 30
const SLIDE = 30

export type ShownBubble = Omit<MessageBubbleParams, 'anchor' | 'ref'> & {
  anchor: BubbleAnchor
  target: ScreenArea
}

const nothing: ShownBubble = {
  anchor: 'top-left',
  target: {left: 0, top: 0, width: 0, height: 0},
  message: '',
}

/** One half of the bubble's way: into place, or out of it. */
const bubbleAnimation = (
  offset: Animated.Value,
  opacity: Animated.Value,
  closing: boolean,
  anchor: BubbleAnchor,
) => {
  // A bubble above its target leaves upwards, to -30, and one below it downwards, to 30.
  const away = isAbove(anchor) ? -SLIDE : SLIDE
  return Animated.parallel([
    Animated.timing(offset, {toValue: closing ? away : 0, duration: 150, useNativeDriver}),
    Animated.timing(opacity, {toValue: closing ? 0 : 1, duration: 150, useNativeDriver}),
  ])
}

type Phase = 'hidden' | 'showing' | 'shown' | 'hiding'

export const useBubble = () => {
  const [bubble, setBubble] = useState(nothing)
  const [isShown, setIsShown] = useState(false)
  const [offset] = useState(() => new Animated.Value(SLIDE))
  const [opacity] = useState(() => new Animated.Value(0))
  const container = useRef<View>(null)
  // A ref, because calls between two renders must see the change at once.
  const phase = useRef<Phase>('hidden')
  // Lets a timer or callback from an earlier render reach the bubble that shows now.
  const current = useRef(nothing)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  useEffect(() => () => clearTimeout(timer.current), [])
  useEffect(() => {
    addModalBreadcrumb(isShown, {type: current.current.component ? 'emoji' : 'message bubble'})
  }, [isShown])

  const hide = async () => {
    // Makes repeated closing harmless: onDismissAsync and the slide run once per bubble.
    if (phase.current !== 'showing' && phase.current !== 'shown') return
    phase.current = 'hiding'
    clearTimeout(timer.current)
    const {anchor, onDismissAsync} = current.current
    // A rejection doesn't stop the hide, but a promise that stays pending keeps the bubble on
    // screen.
    await onDismissAsync?.(true).catch(() => {})
    animate(
      Animated.sequence([Animated.delay(PAUSE), bubbleAnimation(offset, opacity, true, anchor)]),
      () => {
        phase.current = 'hidden'
        setIsShown(false)
      },
    )
  }

  const goBack = useEffectEvent(() => {
    // A bubble that goes by itself, or is going already, holds nobody up.
    const isStaying = phase.current !== 'hiding' && !current.current.timeout
    void hide()
    return isStaying
  })
  useEffect(() => (isShown ? backButton.subscribe(() => goBack()) : undefined), [isShown])

  const show = (next: ShownBubble) => {
    if (phase.current !== 'hidden') return
    phase.current = 'showing'
    current.current = next
    setBubble(next)
    setIsShown(true)
    animate(
      Animated.sequence([bubbleAnimation(offset, opacity, false, next.anchor), Animated.delay(PAUSE)]),
      () => {
        // If closing began during the slide in, the bubble must not become shown again, and onShow
        // is skipped.
        if (phase.current !== 'showing') return
        phase.current = 'shown'
        next.onShow?.()
      },
    )
    // Counts from the start of the slide in: with 1000, the hide begins 1000 after this call.
    if (next.timeout) timer.current = setTimeout(hide, next.timeout)
  }

  const measureAndShow = ({ref, anchor, ...params}: MessageBubbleParams) => {
    if (!container.current || !ref.current) return
    measureWithin(ref.current, container.current, (left, top, width, height) => {
      const target = {left, top, width, height}
      // An empty anchor counts as absent.
      show({...params, target, anchor: anchor || chooseAnchor(target)})
    })
  }
  const throttled = useRef<(params: MessageBubbleParams) => void>(undefined)
  const openMessageBubble = (params: MessageBubbleParams) => {
    // A press without a touch, by a keyboard or a screen reader: a touch would have closed the bubble already.
    if (phase.current === 'shown') return void hide()
    // Kept in a ref so that all renders share one window.
    if (!throttled.current) throttled.current = throttle(measureAndShow, THROTTLE)
    throttled.current(params)
  }

  return {bubble, isShown, offset, opacity, container, openMessageBubble, closeMessageBubble: hide}
}
