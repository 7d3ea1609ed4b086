/*
 * Lets a mouse drag a scroll view by writing its `scrollLeft`, and on release glides to the
 * nearest multiple of `interval`. A press only notes where it began and becomes a drag after five
 * pixels. `isDragging` stays true until the glide's timer has run out, so that the view can keep
 * CSS snapping off meanwhile. The listeners share the gesture in the effect's variables.
 */
import {useEffect, useRef, useState} from 'react'
import type {ScrollView} from 'react-native'

/** A shorter way is a click. */
const SMALLEST_DRAG = 5

/** Snapping would jump where the scroll view is still gliding. */
const GLIDE = 400

/** A finger scrolls by itself; a mouse has to be helped. */
export function useMouseDrag(interval: number) {
  const scroll = useRef<ScrollView>(null)
  const [isDragging, setDragging] = useState(false)

  useEffect(() => {
    const element = scroll.current?.getScrollableNode() as HTMLElement
    let from: {x: number; offset: number} | undefined
    let hasMoved = false
    let gliding: ReturnType<typeof setTimeout>

    const start = (event: PointerEvent) => {
      if (event.pointerType !== 'mouse' || event.button !== 0) return
      from = {x: event.clientX, offset: element.scrollLeft}
      hasMoved = false
    }
    const move = (event: PointerEvent) => {
      if (!from) return
      // A button let go outside the window may send no `pointerup`, so a move without any pressed
      // button ends the drag as well.
      if (event.buttons === 0) return end()
      const way = from.x - event.clientX
      if (!hasMoved && Math.abs(way) < SMALLEST_DRAG) return
      hasMoved = true
      // A drag begun during a glide stops that glide's timer, which would turn snapping on again
      // under the mouse.
      clearTimeout(gliding)
      setDragging(true)
      element.scrollLeft = from.offset + way
    }
    const end = () => {
      if (from && hasMoved) {
        // With an interval of 300, a `scrollLeft` of 460 rounds to place 2 and glides to 600.
        scroll.current?.scrollTo({x: Math.round(element.scrollLeft / interval) * interval, animated: true})
        gliding = setTimeout(() => setDragging(false), GLIDE)
      }
      from = undefined
    }
    // The click comes after `pointerup`, so `hasMoved` has to outlive `end`. Listening in the
    // capture phase stops the click before the content gets it.
    const swallowClick = (event: MouseEvent) => {
      if (hasMoved) event.stopPropagation()
      hasMoved = false
    }

    element.addEventListener('pointerdown', start)
    window.addEventListener('pointermove', move)
    window.addEventListener('pointerup', end)
    window.addEventListener('pointercancel', end)
    element.addEventListener('click', swallowClick, true)
    return () => {
      clearTimeout(gliding)
      element.removeEventListener('pointerdown', start)
      window.removeEventListener('pointermove', move)
      window.removeEventListener('pointerup', end)
      window.removeEventListener('pointercancel', end)
      element.removeEventListener('click', swallowClick, true)
    }
  }, [interval])

  return {scroll, isDragging}
}
