import {SaveFormat} from 'expo-image-manipulator'
import {launchImageLibraryAsync} from 'expo-image-picker'
import {Platform} from 'react-native'
import {render} from '../pictures/render'
import {duringWindow} from '../windows'
import {askForFrame, type Photo} from './askForFrame'
import {cutOf} from './cropFrame'
import type {PickedFile} from './types'

const LARGEST_SIDE = 1024

/** Android's picker crops to a circle by itself; an iPhone's knows squares alone. */
const hasRoundCrop = () => Platform.OS === 'android'

/** The middle square when the picker has cropped, else the one that the person chooses. */
const chooseSquare = async (photo: Photo) => {
  const frame = hasRoundCrop() ? {x: 0, y: 0, zoom: 1} : await askForFrame(photo)
  return frame && cutOf(photo, frame)
}

/** A square JPEG, whatever the photo was: the service takes nothing else. */
export const pickPhoto = async (): Promise<PickedFile | null> => {
  const {assets} = await duringWindow(() =>
    launchImageLibraryAsync({
      mediaTypes: ['images'],
      allowsEditing: hasRoundCrop(),
      aspect: [1, 1],
      shape: 'oval',
    }),
  )
  const photo = assets?.[0]
  const square = photo && (await chooseSquare(photo))
  if (!square) return null

  const side = Math.floor(square.side)
  const picture = await render(photo.uri, (context) => {
    context.crop({
      originX: Math.max(0, square.left),
      originY: Math.max(0, square.top),
      width: side,
      height: side,
    })
    if (side > LARGEST_SIDE) context.resize({width: LARGEST_SIDE})
  })
  try {
    const {uri} = await picture.saveAsync({format: SaveFormat.JPEG, compress: 0.8})
    return {uri, name: uri.split('/').at(-1) ?? 'photo.jpg', mimeType: 'image/jpeg'}
  } finally {
    picture.release()
  }
}
