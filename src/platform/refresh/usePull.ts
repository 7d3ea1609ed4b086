/*
 * Turns touches and wheel turns on a list's area into a pull distance from 0 to 1, a refresh
 * button that goes away by itself, and a spinner flag. The DOM listeners are attached once to the
 * element behind `area`; they keep the gesture in local variables and pass on to React state what
 * has to be drawn. A full pull ends in the same `ask` that the caller gets back, which marks the
 * refresh as asked for. The mark falls when `isRefreshing` goes back to false.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import type {View} from 'react-native'

/** Way of the finger that starts a refresh. */
const FULL_PULL = 90
const BUTTON_STAYS = 3000

/**
 * Climbs from the target to the first element whose content is taller than itself, or to `area`. A
 * target that is no HTMLElement, such as an SVG shape, gives null, which the callers read as being
 * at the top.
 */
const scrollerOf = (target: EventTarget | null, area: HTMLElement) => {
  let element = target instanceof HTMLElement ? target : null
  while (element && element !== area && element.scrollHeight <= element.clientHeight) {
    element = element.parentElement
  }
  return element
}

/**
 * Follows touches and the mouse wheel above the top end of the list. The spinner turns for whoever asked for news:
 * what a screen loads by itself shows in its own placeholders, and the spinner would lie over its first button.
 */
export function usePull(onRefresh: () => void, isRefreshing: boolean) {
  const area = useRef<View>(null)
  const [distance, setDistance] = useState(0)
  const [isButtonShown, setButtonShown] = useState(false)
  const [isFocused, setFocused] = useState(false)
  const [isAsked, setAsked] = useState(false)
  const [wasRefreshing, setWasRefreshing] = useState(isRefreshing)
  // Setting state while rendering makes React render again at once, so an ended refresh clears its
  // request before anything is drawn with the old one.
  if (wasRefreshing !== isRefreshing) {
    setWasRefreshing(isRefreshing)
    if (!isRefreshing) setAsked(false)
  }

  const ask = () => {
    setAsked(true)
    if (!isRefreshing) onRefresh()
  }
  // The listeners are attached once, yet through this they reach the latest render's
  // `isRefreshing` and `onRefresh`.
  const refresh = useEffectEvent(ask)

  useEffect(() => {
    if (!isButtonShown) return
    const timer = setTimeout(() => setButtonShown(false), BUTTON_STAYS)
    return () => clearTimeout(timer)
  }, [isButtonShown])

  useEffect(() => {
    const element = area.current as unknown as HTMLElement
    let startY: number | undefined
    let pulled = 0

    const start = (event: TouchEvent) => {
      const isAtTop = (scrollerOf(event.target, element)?.scrollTop ?? 0) <= 0
      startY = isAtTop && event.touches.length === 1 ? event.touches[0].clientY : undefined
    }
    const move = (event: TouchEvent) => {
      if (startY === undefined) return
      // 45 pixels down give 0.5, 120 are cut to 1, and a way upward gives 0.
      pulled = Math.min(Math.max((event.touches[0].clientY - startY) / FULL_PULL, 0), 1)
      setDistance(pulled)
    }
    const end = () => {
      if (pulled === 1) refresh()
      startY = undefined
      pulled = 0
      setDistance(0)
    }
    const wheel = (event: WheelEvent) => {
      const isAtTop = (scrollerOf(event.target, element)?.scrollTop ?? 0) <= 0
      if (event.deltaY < 0 && isAtTop) setButtonShown(true)
    }

    const passive = {passive: true}
    element.addEventListener('touchstart', start, passive)
    element.addEventListener('touchmove', move, passive)
    element.addEventListener('touchend', end, passive)
    element.addEventListener('touchcancel', end, passive)
    element.addEventListener('wheel', wheel, passive)
    return () => {
      element.removeEventListener('touchstart', start)
      element.removeEventListener('touchmove', move)
      element.removeEventListener('touchend', end)
      element.removeEventListener('touchcancel', end)
      element.removeEventListener('wheel', wheel)
    }
  }, [])

  return {
    area,
    distance,
    isTurning: isAsked && isRefreshing,
    ask,
    isButtonShown: isButtonShown || isFocused,
    hideButton: () => setButtonShown(false),
    setFocused,
  }
}
