/*
 * Paints the pieces in a loop of animation frames. Each frame takes the time since the first one,
 * clears the canvas and draws the pieces that are on their way at that time. Once the length has
 * passed, it leaves the canvas empty, calls onEnd and asks for no further frame.
 */
import {useEffect, useEffectEvent, useRef, type CSSProperties} from 'react'
import {DEGREES_A_POINT, lengthOf, PIECE, type FallingPiecesProps, type Piece} from './types'

export type {Piece} from './types'

const {width, height, radius} = PIECE

const drawPiece = (pen: CanvasRenderingContext2D, {color, isRound}: Piece) => {
  pen.fillStyle = color
  pen.beginPath()
  if (isRound) pen.arc(0, 0, radius, 0, 2 * Math.PI)
  else pen.rect(-width / 2, -height / 2, width, height)
  pen.fill()
}

/** A browser would draw hundreds of elements anew for every step; one canvas is drawn on at any speed. */
export const FallingPieces = ({pieces, duration, onEnd}: FallingPiecesProps) => {
  const canvas = useRef<HTMLCanvasElement>(null)
  const length = lengthOf({pieces, duration})
  const end = useEffectEvent(onEnd)

  useEffect(() => {
    const sheet = canvas.current
    const pen = sheet?.getContext('2d')
    if (!sheet || !pen) return
    const density = Math.min(2, window.devicePixelRatio)
    // The way begins 20 points above the canvas and ends 20 below: at a height of 800 it leads
    // from -20 to 820.
    const way = sheet.clientHeight + 40
    sheet.width = sheet.clientWidth * density
    sheet.height = sheet.clientHeight * density

    let start: number | undefined
    const draw = (now: number) => {
      // Time counts from the first frame drawn, not from the effect.
      if (start === undefined) start = now
      const time = now - start
      // The last piece's transform is still set and would move and turn the area to be cleared.
      pen.resetTransform()
      pen.clearRect(0, 0, sheet.width, sheet.height)
      if (time > length) return end()
      for (const piece of pieces) {
        const progress = (time - piece.delay) / duration
        if (progress < 0 || progress > 1) continue
        const turn = (piece.sway * progress * DEGREES_A_POINT * Math.PI) / 180
        // Replaces the transform of the piece before; otherwise moves and turns would add up.
        pen.setTransform(density, 0, 0, density, 0, 0)
        pen.translate(piece.left + piece.sway * progress, way * progress - 20)
        pen.rotate(turn)
        drawPiece(pen, piece)
      }
      frame = requestAnimationFrame(draw)
    }
    let frame = requestAnimationFrame(draw)
    // Every draw stores its next request in the same variable, so this cancels the one that is
    // waiting.
    return () => cancelAnimationFrame(frame)
  }, [pieces, duration, length])

  return <canvas ref={canvas} aria-hidden style={overEverything} />
}

const overEverything: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  pointerEvents: 'none',
}
