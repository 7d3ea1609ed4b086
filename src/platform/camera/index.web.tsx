/*
 * Shows the browser's camera in a video element and cuts still pictures out of it. An effect opens
 * the stream, and stops it when `facing` changes or the component goes; once the video has a size,
 * onOpen is told. The look and take methods and the bar code loop all draw the frame of the moment
 * through `draw`. Before there is a frame the two methods reject, while the loop simply tries
 * again later.
 */
import {useEffect, useEffectEvent, useImperativeHandle, useRef, type RefObject} from 'react'
import {greyOf} from './judge'
import type {CameraHandle, CameraProps, Middle} from './types'

export type {CameraHandle, Grey, Middle, Size} from './types'

/** Enough to read the smallest print of a document, and no more to send. */
const LONGEST_SIDE = 1920
const GLANCE_WIDTH = 200
const BARCODE_PAUSE = 200

interface Drawing {
  width: number
  isTurned?: boolean
}

/** Draws the middle of the video so wide, upright. */
const draw = (video: HTMLVideoElement, middle: Middle, {width, isTurned = false}: Drawing) => {
  const {videoWidth, videoHeight} = video
  const cut = {width: videoWidth * middle.width, height: videoHeight * middle.height}
  // A turned cut lies on its side, so its height becomes the picture's width. A cut of 540 by
  // 1440, asked for 1440 wide and turned, keeps its scale of 1 and fills a canvas of 1440 by 540.
  const scale = width / (isTurned ? cut.height : cut.width)
  const size = {width: cut.width * scale, height: cut.height * scale}
  const canvas = document.createElement('canvas')
  canvas.width = Math.round(isTurned ? size.height : size.width)
  canvas.height = Math.round(isTurned ? size.width : size.height)
  const context = canvas.getContext('2d', {willReadFrequently: true})
  if (!context) throw new Error('The browser gives no canvas')
  context.imageSmoothingQuality = 'high'
  // With the origin in the middle of the canvas, the turn goes round the centre and the cut is
  // drawn from minus half its size.
  context.translate(canvas.width / 2, canvas.height / 2)
  // A quarter turn to the left: what was at the right edge comes to the top.
  if (isTurned) context.rotate(-Math.PI / 2)
  context.drawImage(
    video,
    (videoWidth - cut.width) / 2,
    (videoHeight - cut.height) / 2,
    cut.width,
    cut.height,
    -size.width / 2,
    -size.height / 2,
    size.width,
    size.height,
  )
  return {canvas, pixels: () => context.getImageData(0, 0, canvas.width, canvas.height)}
}

const openCamera = (facing: CameraProps['facing']) =>
  navigator.mediaDevices.getUserMedia({
    audio: false,
    video: {
      facingMode: facing === 'front' ? 'user' : 'environment',
      width: {ideal: 2560},
      height: {ideal: 1440},
    },
  })

/** Reads bar codes off the video until it goes. The reader is loaded when the first one is looked for. */
const useBarcodes = (video: RefObject<HTMLVideoElement | null>, {onBarcode, onFailure}: CameraProps) => {
  // New callbacks from a later render are used without starting the loop again; only the coming or
  // going of onBarcode does that.
  const report = useEffectEvent((text: string) => onBarcode?.(text))
  const fail = useEffectEvent(onFailure)
  const isLooking = onBarcode !== undefined

  useEffect(() => {
    if (!isLooking) return
    let timer: ReturnType<typeof setTimeout> | undefined
    let isOver = false
    const look = async () => {
      const {readBarcode} = await import('./readBarcode')
      const read = async () => {
        const shown = video.current
        // The width is 0 until the video knows its size; that round reads nothing. Otherwise the
        // whole frame is read at full size.
        const text = shown?.videoWidth
          ? await readBarcode(draw(shown, {width: 1, height: 1}, {width: shown.videoWidth}).pixels())
          : undefined
        // The effect may have ended during the reading. Without this check a timer would be set
        // after the cleanup had cleared the last one, and the loop would go on.
        if (isOver) return
        if (text) report(text)
        // The pause starts when a reading is done, so slow readings don't overlap. One that fails
        // is reported and not followed by another.
        timer = setTimeout(() => void read().catch(fail), BARCODE_PAUSE)
      }
      await read()
    }
    look().catch((reason) => {
      if (!isOver) fail(reason)
    })
    return () => {
      isOver = true
      clearTimeout(timer)
    }
  }, [isLooking, video])
}

export function Camera(props: CameraProps) {
  const {ref, facing} = props
  const video = useRef<HTMLVideoElement>(null)
  const fail = useEffectEvent(props.onFailure)
  useBarcodes(video, props)

  useEffect(() => {
    let stream: MediaStream | undefined
    let isGone = false
    const release = () => stream?.getTracks().forEach((track) => track.stop())
    const show = async () => {
      stream = await openCamera(facing)
      // The person may take long to allow the camera. If the cleanup has run by then, it found no
      // stream to stop, so this one must be stopped here or the camera would stay on.
      if (isGone) return release()
      if (!video.current) return
      video.current.srcObject = stream
      await video.current.play()
    }
    show().catch((reason) => {
      // Leaving can interrupt `play`, and that is no failure to report.
      if (!isGone) fail(reason)
    })
    return () => {
      isGone = true
      release()
    }
  }, [facing])

  // The handle reads the video through its ref at each call, so it never has to be made anew.
  useImperativeHandle(ref, (): CameraHandle => {
    const shown = () => {
      if (!video.current?.videoWidth) throw new Error('The camera shows nothing yet')
      return video.current
    }
    return {
      async look(middle) {
        const {width, height, data} = draw(shown(), middle, {width: GLANCE_WIDTH}).pixels()
        return greyOf(data, {width, height})
      },
      async take(middle, isTurned) {
        const {videoWidth, videoHeight} = shown()
        const width = isTurned ? videoHeight * middle.height : videoWidth * middle.width
        // The width follows the video's own detail and is only ever reduced: a cut 2304 wide comes
        // out at 1920, one of 540 stays as it is.
        const {canvas} = draw(shown(), middle, {width: Math.min(width, LONGEST_SIDE), isTurned})
        // What follows the comma of a data address is the bare base64.
        return canvas.toDataURL('image/jpeg', 0.9).split(',')[1]
      },
    }
  }, [])

  // Runs on `resize` too, since turning the phone can change the video's shape. A size of 0 is not
  // passed on.
  const tellShape = () => {
    const {videoWidth: width = 0, videoHeight: height = 0} = video.current ?? {}
    if (width && height) props.onOpen({width, height})
  }
  return (
    <video
      ref={video}
      muted
      playsInline
      aria-hidden
      onPlaying={tellShape}
      onResize={tellShape}
      style={{
        display: 'block',
        width: '100%',
        height: '100%',
        // People expect to see themselves as in a mirror.
        transform: facing === 'front' ? 'scaleX(-1)' : undefined,
      }}
    />
  )
}
