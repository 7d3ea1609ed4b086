import {renameSync, writeFileSync} from 'node:fs'
import {tmpdir} from 'node:os'
import {join} from 'node:path'
import sharp from 'sharp'
import {drawDocument, type DocumentName} from '../../sandbox/documents/draw'
import type {SpecimenName} from '../../sandbox/documents/specimens'

const FRAME = {width: 1280, height: 720}

/** Each worker has a browser, and with it a camera, of its own. */
const film = join(tmpdir(), `zunto-camera-${process.pid}.mjpeg`)

/** The browser shows this film in place of a camera's picture, and asks nobody. */
export const cameraArgs = ['--use-fake-device-for-media-stream', `--use-file-for-fake-video-capture=${film}`]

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
