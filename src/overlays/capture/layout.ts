import type {Target} from '@/platform/camera/captureScreen'
import type {Middle, Size} from '@/platform/camera'

/** Width to height: a card, the page of a passport, a face. */
const SHAPES: Record<Target, number> = {
  licenceFront: 85.6 / 54,
  licenceBack: 85.6 / 54,
  passport: 125 / 88,
  face: 1,
}

const margin = (target: Target) => (target === 'face' ? 40 : 16)
/** The instructions stand above the outline; a turned one has them inside. */
const WORDS = 64

/** So much of what the camera shows may lie within the outline. People sit further away than they hold a card. */
const largestShare = (target: Target) => (target === 'face' ? 0.75 : 0.9)

const SEEN_AROUND = 1.2

export interface CaptureLayout {
  outline: Size
  /** Where the live picture is drawn; the outline lies in its middle. */
  picture: Size
  /** What is photographed: the outline and a little around it. */
  seen: Middle
  /** The outline, as a share of that. */
  outlineInSeen: Size
  /** A card fills an upright picture best when the phone is held sideways. */
  isTurned: boolean
}

/** Draws the outline as large as the stage allows, and the camera's picture so that the outline lies well inside. */
export function layOut(target: Target, stage: Size, shown: Size): CaptureLayout {
  const isTurned = target.startsWith('licence') && shown.height > shown.width
  const shape = isTurned ? 1 / SHAPES[target] : SHAPES[target]
  const width = Math.min(
    stage.width - 2 * margin(target),
    (stage.height - 2 * (isTurned ? margin(target) : WORDS)) * shape,
  )
  const outline = {width, height: width / shape}
  const scale = Math.max(outline.width / shown.width, outline.height / shown.height) / largestShare(target)
  const picture = {width: shown.width * scale, height: shown.height * scale}
  const middle = {width: outline.width / picture.width, height: outline.height / picture.height}
  const seen = {
    width: Math.min(1, middle.width * SEEN_AROUND),
    height: Math.min(1, middle.height * SEEN_AROUND),
  }
  const outlineInSeen = {width: middle.width / seen.width, height: middle.height / seen.height}
  return {outline, picture, seen, outlineInSeen, isTurned}
}
