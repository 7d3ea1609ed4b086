import {useEffect, useRef, useState} from 'react'
import {Dialog} from '../browser/Dialog'
import {DialogButton} from '../browser/DialogButton'
import {cutOf, keepFilled, LARGEST_ZOOM, zoomAt, type CropFrame} from './cropFrame'
import {useCropGestures} from './useCropGestures'

interface CropSheetProps {
  picture: ImageBitmap
  onChoose: (frame: CropFrame) => void
  onCancel: () => void
}

/** In CSS pixels, where the screen has the room; drawn at twice that for sharp screens. */
const CIRCLE = 240
const DOTS = CIRCLE * 2

const STEP = 0.05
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
    context?.clearRect(0, 0, DOTS, DOTS)
    context?.drawImage(picture, left, top, side, side, 0, 0, DOTS, DOTS)
  }, [picture, frame])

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
