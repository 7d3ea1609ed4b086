/*
 * Offers the same Files object in a browser, where blob addresses stand in for file paths. Picking
 * wraps the chosen content in such an address, and reading or sharing fetches it back. The
 * fragment with a unique name travels along in the address, and share takes the file names from
 * it.
 */
import {createUuid} from '../uuid'
import {chooseFiles} from './chooseFiles'
import {cropPhoto} from './cropPhoto'
import type {Files, PickedFile} from './types'

export type {Files} from './types'

/**
 * A name's own ending wins: "clip.MOV" gives ".MOV", while "holiday" of type "image/png" gives
 * ".png".
 */
const extensionOf = (name: string, mimeType: string) =>
  name.match(/\.\w+$/)?.[0] ?? `.${mimeType.split('/')[1]}`

/** A "blob:" address has no file name; what follows the "#" gives it one and changes nothing else. */
function toPickedFile(content: Blob, name: string): PickedFile {
  const uri = `${URL.createObjectURL(content)}#/${createUuid()}${extensionOf(name, content.type)}`
  return {uri, name, mimeType: content.type}
}

const readBlob = async (uri: string) => (await fetch(uri)).blob()

function download(uri: string, name: string): void {
  const link = document.createElement('a')
  link.href = uri
  link.download = name
  link.click()
}

export const files: Files = {
  async pickPhoto() {
    const [chosen] = await chooseFiles('image/*', false)
    const photo = chosen && (await cropPhoto(chosen))
    return photo ? toPickedFile(photo, 'photo.jpg') : null
  },
  async pickMedia() {
    const chosen = await chooseFiles('image/*,video/*', true)
    return chosen.map((file) => toPickedFile(file, file.name))
  },
  read: async (uri) => (await readBlob(uri)).arrayBuffer(),
  async share({title, message, uris}) {
    const nameOf = (uri: string) => uri.split('/').at(-1) ?? 'file'
    const contents = await Promise.all(
      uris.map(async (uri) => {
        const blob = await readBlob(uri)
        return new File([blob], nameOf(uri), {type: blob.type})
      }),
    )
    // Where the browser can't share these very files, each is downloaded instead.
    if (!navigator.canShare?.({files: contents})) {
      uris.forEach((uri) => download(uri, nameOf(uri)))
      return
    }
    await navigator.share({title, text: message, files: contents}).catch((error: DOMException) => {
      // Closing the share sheet rejects with an AbortError, which counts as a normal end.
      if (error.name !== 'AbortError') throw error
    })
  },
}
