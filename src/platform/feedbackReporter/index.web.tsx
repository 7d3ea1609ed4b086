/*
 * Keeps in memory what a phone would keep in a folder: one map leads from paths to blobs, another
 * from paths to the object addresses made for them on demand. Writing, reading and forgetting go
 * by the same plain paths. Touches gather in a list until they are zipped, and uploads and
 * thumbnails take their files from the maps or from a picked file's address. A reload of the page
 * empties it all.
 */
import {decodeBase64, encodeBase64} from '../base64'
import {askOutside} from '../outsideServices'
import {files} from '../files'
import {createUuid} from '../uuid'
import {drawThumbnail} from './drawThumbnail'
import {leaveKey, onScreenshot, watchKey} from './screenshots'
import type {ReporterPlatform} from './types'
import {zip} from './zip'

export type {ScreenshotEvent, Upload} from './types'
export {ScreenshotButton} from './ScreenshotButton'

const MOST_TOUCHES = 500

const FOLDER = '/feedback-reporter'
/** A browser has no folder for them. */
const written = new Map<string, Blob>()
const addresses = new Map<string, string>()
const touches: object[] = []

const nameOf = (path: string) => path.split('/').at(-1)

/** Picked files have a "blob:" address of their own. */
const addressOf = (path: string) => {
  const file = written.get(path)
  if (!file) return path
  // A written a.jpg gets an address that ends in "#/a.jpg". The fragment carries the file's name
  // and doesn't disturb loading. Later calls give the same address again.
  const address = addresses.get(path) ?? `${URL.createObjectURL(file)}#/${nameOf(path)}`
  addresses.set(path, address)
  return address
}

const write = (path: string, file: Blob) => {
  // An address made earlier would go on showing the old content, so it is given up together with
  // the old file.
  forget(path)
  written.set(path, file)
}

const forget = (path: string) => {
  // The fragment was added here, so it is cut off to revoke the address as the browser gave it.
  // Until then the browser holds the blob in memory.
  URL.revokeObjectURL((addresses.get(path) ?? '').split('#')[0])
  addresses.delete(path)
  written.delete(path)
}

const read = async (path: string, type: string) => {
  const file = written.get(path) ?? (path.startsWith('blob:') ? await (await fetch(path)).blob() : undefined)
  if (!file) throw new Error('The file is gone')
  // Wrapped anew for its type, which the form states for the part; files from writeFile carry
  // none.
  return new Blob([file], {type})
}

export const feedbackReporter: ReporterPlatform = {
  TemporaryDirectoryPath: FOLDER,
  addressOf,
  startListener: async () => watchKey(),
  stopListener: async () => leaveKey(),
  addListener: (_, listener) => onScreenshot(listener),
  untilWindowIsFree: async () => {},
  async captureRef(view, {x, y}) {
    const {clientWidth: width, clientHeight: height} = view as HTMLElement
    touches.push({time: new Date().toISOString(), x, y, width, height})
    // The 501st touch pushes out the oldest.
    if (touches.length > MOST_TOUCHES) touches.shift()
  },
  async zipBreadcrumbs(path) {
    const archive = zip('breadcrumbs.json', JSON.stringify(touches, null, 2))
    write(path, new Blob([archive]))
    return {path, content: encodeBase64(archive)}
  },
  writeFile: async (path, content) => write(path, new Blob([decodeBase64(content)])),
  // Works on a copy of the keys, as forget deletes from the map. The touches stay.
  clearTmpDirectory: async () => [...written.keys()].forEach(forget),
  async uploadFiles({files: list, method, toUrl, headers}) {
    const body = new FormData()
    // Everything is read before anything is sent, so one missing file fails the whole upload. The
    // results keep the order of the list, which the next step relies on.
    const contents = await Promise.all(list.map(({filepath, filetype}) => read(filepath, filetype)))
    list.forEach(({name, filename}, index) => body.append(name, contents[index], filename))
    // Counts the files alone, without the form's own boundaries and headers.
    const size = contents.reduce((sum, content) => sum + content.size, 0)
    const {status, text} = await askOutside(toUrl, {method, headers, body, size, outlivesSession: true})
    return {status, body: text}
  },
  async getThumbnail(video) {
    const path = `${FOLDER}/${createUuid()}.jpg`
    write(path, await drawThumbnail(addressOf(video)))
    return {path}
  },
  share: ({title, message, urls}) =>
    files.share({title, message, uris: urls.map((url) => addressOf(url.replace(/^file:\/\//, '')))}),
}
