/*
 * Offers the phone's file functions as one Files object. Picked media are copied to temporary
 * files with fresh names, and callers get the address of the copy, while the name stays the
 * picker's where it gave one.
 */
import {launchImageLibraryAsync} from 'expo-image-picker'
import type {ImagePickerAsset} from 'expo-image-picker'
import {createUuid} from '../uuid'
import {openFile, temporaryFile} from './localFile'
import {pickPhoto} from './pickPhoto'
import {shareFiles} from './share'
import type {Files, PickedFile} from './types'

export type {Files} from './types'

/** Pickers name files as they like ("image.jpg"), so two people's pictures would share one name. */
async function underOwnName({uri, fileName, mimeType}: ImagePickerAsset): Promise<PickedFile> {
  const extension = uri.match(/\.\w+$/)?.[0] ?? '.jpg'
  const name = `${createUuid()}${extension}`
  const own = temporaryFile(name)
  await openFile(uri).copy(own)
  return {uri: own.uri, name: fileName ?? name, mimeType: mimeType ?? 'image/jpeg'}
}

export const files: Files = {
  pickPhoto,
  async pickMedia() {
    const {assets} = await launchImageLibraryAsync({
      mediaTypes: ['images', 'videos'],
      allowsMultipleSelection: true,
    })
    return Promise.all((assets ?? []).map(underOwnName))
  },
  // The slice copies the bytes into a buffer of exactly their length; the one behind a view may be
  // larger.
  read: async (uri) => (await openFile(uri).bytes()).slice().buffer,
  share: shareFiles,
}
