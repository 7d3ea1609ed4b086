/*
 * Runs the phone's Camera against pictures drawn by sharp, which also does the cropping, turning
 * and resizing that expo's tools would do. Each test puts a picture into `mockTaken`, lets the
 * camera take it and looks at what comes out. `mockSaved` follows the files that saving leaves
 * behind, and has to be empty at the end.
 */
import {createRef} from 'react'
import {render, screen} from '@testing-library/react-native'
import sharp, {type Sharp} from 'sharp'
import {Camera, type CameraHandle} from '.'

interface Picture {
  file: Promise<Buffer>
  width: number
  height: number
}

/**
 * Jest lifts its mocks above the code and lets their factories use outer variables like these only
 * when the names begin with `mock`.
 */
const mockSaved = new Set<string>()
let mockTaken: Picture

/** The phone's tools, with those of this machine behind them. */
const mockPicture = async (drawn: Sharp): Promise<object> => {
  const file = drawn.png().toBuffer()
  // Measured on the finished file, because a picture that was turned has traded its sides, and the
  // camera tells from them whether the phone was held sideways.
  const {width, height} = await sharp(await file).metadata()
  return {
    ...{file, width, height},
    release: () => {},
    async saveAsync() {
      const uri = `file:///cache/${mockSaved.size}`
      mockSaved.add(uri)
      return {uri, base64: (await file).toString('base64')}
    },
  }
}
const mockManipulate = ({file}: Picture) => {
  type Step = (picture: Sharp) => Sharp
  // The steps are only noted down here; nothing is drawn before renderAsync.
  const steps: Step[] = []
  return {
    crop: ({
      originX: left,
      originY: top,
      ...size
    }: Record<'originX' | 'originY' | 'width' | 'height', number>) =>
      steps.push((picture) => picture.extract({left, top, ...size})),
    rotate: (angle: number) => steps.push((picture) => picture.rotate(angle)),
    resize: (size: {width: number}) => steps.push((picture) => picture.resize(size)),
    release: () => {},
    async renderAsync() {
      let made = await file
      // Each step gets a pipeline of its own, since sharp arranges the operations within one
      // pipeline in its own order and not in that of the calls.
      for (const step of steps) made = await step(sharp(made)).png().toBuffer()
      return mockPicture(sharp(made))
    },
  }
}

jest.mock('expo-image-manipulator', () => ({
  SaveFormat: {JPEG: 'jpeg', PNG: 'png'},
  ImageManipulator: {manipulate: (picture: Picture) => mockManipulate(picture)},
}))
// The camera hands out `mockTaken` whatever the options. Its other props stay on the rendered
// element, where the bar code test finds them.
jest.mock('expo-camera', () => {
  const {createElement, useImperativeHandle} = jest.requireActual('react')
  return {
    CameraView: ({ref, ...props}: {ref: never}) => {
      useImperativeHandle(ref, () => ({takePictureAsync: async () => mockTaken}))
      return createElement('Camera', props)
    },
  }
})
// Deleting takes the address out of `mockSaved`, so a file that the camera forgets is still
// counted.
jest.mock('../files/localFile', () => ({
  openFile: (uri: string) => ({delete: () => mockSaved.delete(uri)}),
}))

const HELD = {width: 72, height: 128}
/**
 * Half of 72 by three quarters of 128 is 36 by 96, exactly the card in the drawing.
 */
const MIDDLE = {width: 0.5, height: 0.75}

/** A white card with a black top, on a grey table, seen by a phone that is held upright. */
const photograph = (topAt: 'top' | 'right') => {
  const top =
    topAt === 'top' ? 'x="18" y="16" width="36" height="12"' : 'x="42" y="16" width="12" height="96"'
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="72" height="128"><rect width="72" height="128" fill="#888"/><rect x="18" y="16" width="36" height="96" fill="#fff"/><rect ${top} fill="#000"/></svg>`
  return sharp(Buffer.from(drawing))
}

const open = () => {
  const camera = createRef<CameraHandle>()
  render(<Camera ref={camera} facing="back" onOpen={() => {}} onFailure={() => {}} />)
  return camera.current as CameraHandle
}

/**
 * Gives the shape and the light near the upper and lower edge. Black above and white below mean
 * that the card stands upright.
 */
const rowsOf = async (base64: string) => {
  const picture = sharp(Buffer.from(base64, 'base64')).greyscale()
  const {data, info} = await picture.raw().toBuffer({resolveWithObject: true})
  const middle = (y: number) => data[Math.floor(y) * info.width + info.width / 2]
  return {shape: [info.width, info.height], top: middle(2), bottom: middle(info.height - 3)}
}

test.each([
  ['upright over a passport', 'top', 0, false, [36, 96]],
  ['upright over a turned card', 'right', 0, true, [96, 36]],
  ['sideways, and the system turns the picture', 'right', -90, true, [96, 36]],
] as const)(
  'a phone held %s gives an upright picture and keeps no file',
  async (_, topAt, bySystem, isTurned, shape) => {
    // With its black edge at the right, the card needs a quarter turn to the left. In the second
    // case the camera makes that turn; in the third the system has already made it, and a further
    // one would spoil the picture.
    const seen = photograph(topAt)
    const drawn = sharp(await seen.png().toBuffer()).rotate(bySystem)
    mockTaken = (await mockPicture(drawn)) as Picture
    const picture = await open().take(MIDDLE, isTurned)
    expect(await rowsOf(picture)).toEqual({shape, top: 0, bottom: 255})
    expect(mockSaved.size).toBe(0)
  },
)

test('a glance has the shape of what is shown, however the phone is held', async () => {
  // Turned by 90 the picture is 128 by 72, so the camera has to swap the shares of the middle and
  // turn the result back.
  for (const bySystem of [0, 90]) {
    const seen = photograph('top')
    mockTaken = (await mockPicture(sharp(await seen.png().toBuffer()).rotate(bySystem))) as Picture
    const {width, height} = await open().look(MIDDLE)
    // 36 by 96 makes 0.375; the loose comparison leaves room for rounding to whole pixels.
    expect(width / height).toBeCloseTo((HELD.width * MIDDLE.width) / (HELD.height * MIDDLE.height), 1)
  }
  expect(mockSaved.size).toBe(0)
})

test.each([
  ['Android', {data: 'CAMILLE SPECIMEN', raw: '@\n\u001e\rANSI 636'}],
  ['an iPhone', {data: '@\n\u001e\rANSI 636'}],
])('%s reads all that the bar code says', (_, scanned) => {
  const onBarcode = jest.fn()
  render(<Camera ref={null} facing="back" onOpen={() => {}} onFailure={() => {}} onBarcode={onBarcode} />)
  // The scanner's event is raised by hand. Where `raw` exists it must win over `data`.
  screen.UNSAFE_getByType('Camera' as never).props.onBarcodeScanned(scanned)
  expect(onBarcode).toHaveBeenCalledWith('@\n\u001e\rANSI 636')
})
