/** How a picture lies behind the circle: its middle, seen from the circle's, in the circle's widths; 1 just fills it. */
export interface CropFrame {
  x: number
  y: number
  zoom: number
}

export interface PhotoSize {
  width: number
  height: number
}

/** From the circle's middle, in its widths. */
export interface Point {
  x: number
  y: number
}

export const LARGEST_ZOOM = 5

const within = (value: number, least: number, most: number) => Math.min(Math.max(value, least), most)

/** The picture's own size in the circle's widths. */
export const shownSize = ({width, height}: PhotoSize, zoom: number): PhotoSize => {
  const side = Math.min(width, height)
  return {width: (width / side) * zoom, height: (height / side) * zoom}
}

/** The nearest place at which the picture leaves no part of the circle empty. */
export const keepFilled = (picture: PhotoSize, {x, y, zoom}: CropFrame): CropFrame => {
  const allowed = within(zoom, 1, LARGEST_ZOOM)
  const {width, height} = shownSize(picture, allowed)
  const [across, down] = [(width - 1) / 2, (height - 1) / 2]
  return {x: within(x, -across, across), y: within(y, -down, down), zoom: allowed}
}

/** What is under the given point of the circle stays there. */
export const zoomAt = (
  picture: PhotoSize,
  frame: CropFrame,
  factor: number,
  point: Point = {x: 0, y: 0},
): CropFrame => {
  const zoom = within(frame.zoom * factor, 1, LARGEST_ZOOM)
  const real = zoom / frame.zoom
  return keepFilled(picture, {
    x: point.x - (point.x - frame.x) * real,
    y: point.y - (point.y - frame.y) * real,
    zoom,
  })
}

const middleOf = (points: Point[]): Point => ({
  x: points.reduce((sum, {x}) => sum + x, 0) / points.length,
  y: points.reduce((sum, {y}) => sum + y, 0) / points.length,
})

const spreadOf = ([one, other]: Point[]) => (other ? Math.hypot(one.x - other.x, one.y - other.y) : 0)

/** One finger moves the picture, two fingers zoom it, too. */
export const followFingers = (picture: PhotoSize, frame: CropFrame, before: Point[], after: Point[]) => {
  const [from, to] = [middleOf(before), middleOf(after)]
  const moved = keepFilled(picture, {...frame, x: frame.x + to.x - from.x, y: frame.y + to.y - from.y})
  const spread = spreadOf(before)
  return spread > 0 ? zoomAt(picture, moved, spreadOf(after) / spread, to) : moved
}

/** The square of the picture that the circle shows, in the picture's own dots. */
export const cutOf = (picture: PhotoSize, {x, y, zoom}: CropFrame) => {
  const side = Math.min(picture.width, picture.height) / zoom
  return {
    left: picture.width / 2 - x * side - side / 2,
    top: picture.height / 2 - y * side - side / 2,
    side,
  }
}
