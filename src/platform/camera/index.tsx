import {CameraView} from 'expo-camera'
import {SaveFormat, type ImageRef, type SaveOptions} from 'expo-image-manipulator'
import {useImperativeHandle, useRef} from 'react'
import {StyleSheet} from 'react-native'
import {openFile} from '../files/localFile'
import {render} from '../pictures/render'
import {greyOfPng} from './greyOfPng'
import type {CameraHandle, CameraProps, Middle} from './types'

export type {CameraHandle, Grey, Middle, Size} from './types'

/** Enough to read the smallest print of a document; the largest pictures would take seconds each. */
const SHAPE = {width: 1080, height: 1920}
const SIZE = `${SHAPE.height}x${SHAPE.width}`
const GLANCE_WIDTH = 200

/** The system's tools hand out text only with a file beside it. */
const toBase64 = async (picture: ImageRef, options: SaveOptions) => {
  const {uri, base64} = await picture.saveAsync({...options, base64: true})
  openFile(uri).delete()
  if (!base64) throw new Error('The picture can not be read')
  return base64
}

/** Cuts the middle out. A phone that is held sideways gives a picture that lies on its side. */
const cut = (
  picture: ImageRef,
  middle: Middle,
  turnWhen: (isSideways: boolean) => number,
  width?: number,
) => {
  const isSideways = picture.width > picture.height
  const share = isSideways ? {width: middle.height, height: middle.width} : middle
  const size = {width: picture.width * share.width, height: picture.height * share.height}
  return render(picture, (context) => {
    context.crop({
      originX: Math.floor((picture.width - size.width) / 2),
      originY: Math.floor((picture.height - size.height) / 2),
      width: Math.floor(size.width),
      height: Math.floor(size.height),
    })
    const angle = turnWhen(isSideways)
    if (angle) context.rotate(angle)
    if (width) context.resize({width})
  })
}

export function Camera({ref, facing, onOpen, onFailure, onBarcode}: CameraProps) {
  const camera = useRef<CameraView>(null)

  useImperativeHandle(ref, (): CameraHandle => {
    /** Pictures of this size and more are held in memory only as long as they are worked on. */
    const withPicture = async <Result,>(work: (picture: ImageRef) => Promise<Result>) => {
      if (!camera.current) throw new Error('The camera has gone')
      const taken = await camera.current.takePictureAsync({pictureRef: true, shutterSound: false})
      const upright = await render(taken).finally(() => taken.release())
      return work(upright).finally(() => upright.release())
    }
    const save = async (made: Promise<ImageRef>, options: SaveOptions) => {
      const picture = await made
      return toBase64(picture, options).finally(() => picture.release())
    }
    return {
      look: (middle) =>
        withPicture(async (picture) => {
          const glance = cut(picture, middle, (isSideways) => (isSideways ? 90 : 0), GLANCE_WIDTH)
          return greyOfPng(await save(glance, {format: SaveFormat.PNG}))
        }),
      take: (middle, isTurned = false) =>
        withPicture((picture) => {
          const document = cut(picture, middle, (isSideways) => (isTurned && !isSideways ? -90 : 0))
          return save(document, {format: SaveFormat.JPEG, compress: 0.9})
        }),
    }
  }, [])

  return (
    <CameraView
      ref={camera}
      style={StyleSheet.absoluteFill}
      facing={facing}
      ratio="16:9"
      pictureSize={SIZE}
      animateShutter={false}
      responsiveOrientationWhenOrientationLocked
      barcodeScannerSettings={onBarcode && {barcodeTypes: ['pdf417']}}
      // On Android `data` is an extract for people to read; an iPhone has nothing else.
      onBarcodeScanned={onBarcode && (({data, raw = data}) => onBarcode(raw))}
      onCameraReady={() => onOpen(SHAPE)}
      onMountError={({message}) => onFailure(new Error(message))}
    />
  )
}
