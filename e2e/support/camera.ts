import {renameSync, rmSync, writeFileSync} from 'node:fs'
import {tmpdir} from 'node:os'
import {join} from 'node:path'
import type {Page} from '@playwright/test'
import sharp from 'sharp'
import {drawDocument, type DocumentName} from '../../sandbox/documents/draw'
import type {SpecimenName} from '../../sandbox/documents/specimens'

const FRAME = {width: 1280, height: 720}

/** Each worker has a browser, and with it a camera, of its own. */
const film = join(tmpdir(), `zunto-camera-${process.pid}.mjpeg`)

process.once('exit', () => rmSync(film, {force: true}))

/** The browser shows this film in place of a camera's picture, and asks nobody. */
export const cameraArgs = [
  '--use-fake-device-for-media-stream',
  '--use-fake-ui-for-media-stream',
  `--use-file-for-fake-video-capture=${film}`,
]

/** Asking nobody, the browser would open the camera at once. Returns what allows it. */
export const refuseCamera = async (page: Page) => {
  await page.addInitScript(() => {
    let isAllowed = false
    const open = navigator.mediaDevices.getUserMedia.bind(navigator.mediaDevices)
    navigator.mediaDevices.getUserMedia = async (wanted) => {
      if (isAllowed) return open(wanted)
      throw new DOMException('Permission denied', 'NotAllowedError')
    }
    navigator.permissions.query = async () => ({state: isAllowed ? 'granted' : 'prompt'}) as PermissionStatus
    Object.assign(window, {allowCamera: () => (isAllowed = true)})
  })
  return () => page.evaluate(() => (window as unknown as {allowCamera: () => boolean}).allowCamera())
}

/** Holds a document on a dark table, or a face, in front of the camera. It is seen when the camera opens next. */
export const holdUp = async (name: DocumentName, holder?: SpecimenName) => {
  const height = name === 'selfie' ? FRAME.height : Math.round(FRAME.height * 0.87)
  const document = await sharp(Buffer.from(await drawDocument(name, holder)))
    .resize({height})
    .png()
    .toBuffer()
  const picture = await sharp({create: {...FRAME, channels: 3, background: '#2b2723'}})
    .composite([{input: document}])
    .jpeg({quality: 90})
    .toBuffer()
  writeFileSync(`${film}.new`, picture)
  renameSync(`${film}.new`, film)
}

/** Remembers each camera that the page opens, to tell whether all of them have been let go. */
export const watchCameras = async (page: Page) => {
  await page.addInitScript(() => {
    const streams: MediaStream[] = []
    const open = navigator.mediaDevices.getUserMedia.bind(navigator.mediaDevices)
    navigator.mediaDevices.getUserMedia = async (wanted) => {
      const stream = await open(wanted)
      streams.push(stream)
      return stream
    }
    Object.assign(window, {
      areCamerasReleased: () =>
        streams.length > 0 &&
        streams.every((stream) => stream.getTracks().every((track) => track.readyState === 'ended')),
    })
  })
  return {
    areReleased: () =>
      page.evaluate(() => (window as unknown as {areCamerasReleased: () => boolean}).areCamerasReleased()),
  }
}
