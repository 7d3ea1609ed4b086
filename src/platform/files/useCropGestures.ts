/*
 * Turns pointer and wheel events on a canvas into changes of a crop frame. The pressed pointers
 * are kept in a Map by their id, and each move compares their former places with the present ones.
 * The frame itself stays with the caller and is changed through setFrame's updater.
 */
import {useEffect, type Dispatch, type RefObject, type SetStateAction} from 'react'
import {followFingers, zoomAt, type CropFrame, type Point, type PhotoSize} from './cropFrame'

/** One finger or the mouse moves the picture, two fingers or the wheel zoom it, too. */
export function useCropGestures(
  circle: RefObject<HTMLCanvasElement | null>,
  picture: PhotoSize,
  setFrame: Dispatch<SetStateAction<CropFrame>>,
) {
  useEffect(() => {
    const element = circle.current
    if (!element) return
    const fingers = new Map<number, Point>()

    const pointOf = (event: MouseEvent): Point => {
      const {left, top, width, height} = element.getBoundingClientRect()
      // On a canvas 240 wide that begins at 100, a pointer at 160 gives 60 / 240 - 0.5 = -0.25,
      // halfway between the middle and the left edge.
      return {x: (event.clientX - left) / width - 0.5, y: (event.clientY - top) / height - 0.5}
    }
    const down = (event: PointerEvent) => {
      if (fingers.size === 2) return
      element.setPointerCapture(event.pointerId)
      fingers.set(event.pointerId, pointOf(event))
    }
    const move = (event: PointerEvent) => {
      if (!fingers.has(event.pointerId)) return
      const before = [...fingers.values()]
      fingers.set(event.pointerId, pointOf(event))
      setFrame((now) => followFingers(picture, now, before, [...fingers.values()]))
    }
    // After a pinch, the finger that stays goes on moving the picture from its own last place.
    const up = (event: PointerEvent) => void fingers.delete(event.pointerId)
    const turn = (event: WheelEvent) => {
      event.preventDefault()
      const point = pointOf(event)
      setFrame((now) => zoomAt(picture, now, Math.exp(-event.deltaY / 400), point))
    }

    const listening = new AbortController()
    const {signal} = listening
    element.addEventListener('pointerdown', down, {signal})
    element.addEventListener('pointermove', move, {signal})
    element.addEventListener('pointerup', up, {signal})
    element.addEventListener('pointercancel', up, {signal})
    // Not passive, or preventDefault could not keep the page from scrolling.
    element.addEventListener('wheel', turn, {signal, passive: false})
    return () => listening.abort()
  }, [circle, picture, setFrame])
}
