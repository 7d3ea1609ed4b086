import {metrics} from '@/design-system/theme/metrics'
import type {BubbleAnchor} from './MessageBubbleContext'

export type ScreenArea = {left: number; top: number; width: number; height: number}
type Size = {width: number; height: number}
type Screen = {screenWidth: number; screenHeight: number}

/** Room that a bubble below its target needs. */
const ROOM_BELOW = 350
/** A pill starts this much before the point that a square corner would touch. */
const PILL_OFFSET = 35
/** Between a bubble and the side of the screen. */
const MARGIN = 10

export const chooseAnchor = (
  target: ScreenArea,
  {screenWidth, screenHeight}: Screen = metrics,
): BubbleAnchor => {
  const side = target.left < screenWidth / 2 ? 'left' : 'right'
  return target.top < screenHeight - ROOM_BELOW ? `bottom-${side}` : `top-${side}`
}

export const isAbove = (anchor: BubbleAnchor) => anchor.startsWith('top')

/** Where a bubble goes. One that would leave the screen at a side is moved back into it. */
export const placeBubble = (
  {anchor, target, rounded}: {anchor: BubbleAnchor; target: ScreenArea; rounded?: boolean},
  bubble: Size,
  screenWidth: number,
) => {
  const centre = target.left + target.width / 2
  const offset = rounded ? PILL_OFFSET : 0
  const left = {
    'top-left': centre - offset,
    'bottom-left': centre - offset,
    'top-right': centre - bubble.width + offset,
    'bottom-right': centre - bubble.width + offset,
    'top-center': target.left - bubble.width / 4,
  }[anchor]
  const overlap = anchor === 'top-center' ? 1.5 : 1
  return {
    top: isAbove(anchor) ? target.top - bubble.height / overlap : target.top + target.height,
    left: Math.max(MARGIN, Math.min(left, screenWidth - bubble.width - MARGIN)),
  }
}
