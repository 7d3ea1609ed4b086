/*
 * Shows a picture in a round canvas inside a dialog and lets a person move and zoom it by pointer,
 * wheel, arrow keys or slider. All of these change one frame state through functions that keep the
 * circle filled. Each new frame is drawn again by an effect, which asks cutOf for the square to
 * show. The slider holds an absolute zoom, so it is divided by the present one to give zoomAt its
 * factor.
 */
import {useEffect, type Dispatch, type RefObject, type SetStateAction, useRef, useState} from 'react'
import {Dialog} from '../browser/Dialog'
import {DialogButton} from '../browser/DialogButton'
import {
  followFingers,
  zoomAt,
  type CropFrame,
  type Point,
  type PhotoSize,
  cutOf,
  keepFilled,
  LARGEST_ZOOM,
} from './cropFrame'

/** One finger or the mouse moves the picture, two fingers or the wheel zoom it, too. */
function useCropGestures(
  circle: RefObject<HTMLCanvasElement | null>,
  picture: PhotoSize,
  setFrame: Dispatch<SetStateAction<CropFrame>>,
) {
  // The listeners outlive changes of the frame, because the handlers get the present one from
  // setFrame's updater. Another picture replaces them and starts with no fingers.
  useEffect(() => {
    const element = circle.current
    if (!element) return
    const fingers = new Map<number, Point>()

    const pointOf = (event: MouseEvent): Point => {
      // Read anew at each event, since scrolling or resizing can move the canvas under the
      // pointer.
      const {left, top, width, height} = element.getBoundingClientRect()
      return {x: (event.clientX - left) / width - 0.5, y: (event.clientY - top) / height - 0.5}
    }
    const down = (event: PointerEvent) => {
      // A third finger is not recorded, so its moves are ignored as well.
      if (fingers.size === 2) return
      // With the capture, moves and the release still arrive here when the pointer leaves the
      // canvas.
      element.setPointerCapture(event.pointerId)
      fingers.set(event.pointerId, pointOf(event))
    }
    const move = (event: PointerEvent) => {
      // A mouse moving without a pressed button has no entry and must not drag the picture.
      if (!fingers.has(event.pointerId)) return
      // Copied before the entry is overwritten, as the step is measured from the former places.
      const before = [...fingers.values()]
      fingers.set(event.pointerId, pointOf(event))
      setFrame((now) => followFingers(picture, now, before, [...fingers.values()]))
    }
    const up = (event: PointerEvent) => void fingers.delete(event.pointerId)
    const turn = (event: WheelEvent) => {
      event.preventDefault()
      const point = pointOf(event)
      // The exponential makes equal turns cancel out: a deltaY of -100 zooms by about 1.28, one of
      // 100 by about 0.78, and the product is 1. Within the zoom limits, turning back thus
      // restores the size.
      setFrame((now) => zoomAt(picture, now, Math.exp(-event.deltaY / 400), point))
    }

    // One abort removes all five listeners.
    const listening = new AbortController()
    const {signal} = listening
    element.addEventListener('pointerdown', down, {signal})
    element.addEventListener('pointermove', move, {signal})
    element.addEventListener('pointerup', up, {signal})
    element.addEventListener('pointercancel', up, {signal})
    element.addEventListener('wheel', turn, {signal, passive: false})
    return () => listening.abort()
  }, [circle, picture, setFrame])
}

interface CropSheetProps {
  picture: ImageBitmap
  onChoose: (frame: CropFrame) => void
  onCancel: () => void
}

/** In CSS pixels, where the screen has the room; drawn at twice that for sharp screens. */
const CIRCLE = 240
/**
 * The canvas has this many dots a side, while its style shows it at most CIRCLE wide.
 */
const DOTS = CIRCLE * 2

const STEP = 0.05
/**
 * The arrows move the picture, not the window: ArrowRight raises x, and cutOf then takes a square
 * further left.
 */
const ARROWS: Record<string, {x: number; y: number} | undefined> = {
  ArrowLeft: {x: -STEP, y: 0},
  ArrowRight: {x: STEP, y: 0},
  ArrowUp: {x: 0, y: -STEP},
  ArrowDown: {x: 0, y: STEP},
}

export function CropSheet({picture, onChoose, onCancel}: CropSheetProps) {
  const circle = useRef<HTMLCanvasElement>(null)
  const [frame, setFrame] = useState<CropFrame>({x: 0, y: 0, zoom: 1})
  useCropGestures(circle, picture, setFrame)

  useEffect(() => {
    const context = circle.current?.getContext('2d')
    const {left, top, side} = cutOf(picture, frame)
    // Without this, the former drawing would show through the transparent parts of a picture.
    context?.clearRect(0, 0, DOTS, DOTS)
    context?.drawImage(picture, left, top, side, side, 0, 0, DOTS, DOTS)
  }, [picture, frame])

  // Steps past the picture's edge are held back. A picture of 400 by 200 at zoom 1 has no room
  // above or below, so ArrowUp and ArrowDown leave it where it is.
  const move = (way: {x: number; y: number}) =>
    setFrame((now) => keepFilled(picture, {...now, x: now.x + way.x, y: now.y + way.y}))

  return (
    <Dialog title="Move and zoom" onCancel={onCancel}>
      <canvas
        ref={circle}
        width={DOTS}
        height={DOTS}
        role="img"
        aria-label="Your picture; the arrow keys move it"
        tabIndex={0}
        onKeyDown={(event) => {
          const way = ARROWS[event.key]
          // Other keys, such as Tab, keep their usual effect.
          if (!way) return
          event.preventDefault()
          move(way)
        }}
        style={{
          display: 'block',
          width: '100%',
          maxWidth: CIRCLE,
          aspectRatio: '1',
          margin: '20px auto',
          borderRadius: '50%',
          boxShadow: '0 0 0 1px #000',
          cursor: 'grab',
          touchAction: 'none',
        }}
      />
      <input
        type="range"
        aria-label="Zoom"
        min={1}
        max={LARGEST_ZOOM}
        step={0.01}
        value={frame.zoom}
        onChange={({target}) => setFrame((now) => zoomAt(picture, now, Number(target.value) / now.zoom))}
        style={{display: 'block', width: '100%', maxWidth: CIRCLE, margin: '0 auto', accentColor: '#000'}}
      />
      <div style={{display: 'flex', gap: 10, marginTop: 20}}>
        <DialogButton label="Cancel" kind="plain" onPress={onCancel} />
        <DialogButton label="Choose" kind="strong" onPress={() => onChoose(frame)} />
      </div>
    </Dialog>
  )
}
