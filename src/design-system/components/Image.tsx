import {Image as NativeImage, type ImageProps as NativeImageProps} from 'react-native'
import {useReload} from '@/platform/network/useReload'
import {images, type ImageName} from '../assets/images'
import {useIsSkeletonLoading} from '../skeleton/SkeletonArea'
import {resolveStyle} from '../style/resolveStyle'
import type {BoxStyleProps} from '../style/styleProps'
import {pictureRole} from './pictureRole'
import {SkeletonDisc} from './SkeletonDisc'

export type {ImageName} from '../assets/images'

/** A picture of the registry, by its key or its value, or one from elsewhere. */
export type PictureSource = ImageName | NativeImageProps['source']

export interface ImageProps
  extends
    Omit<BoxStyleProps, 'backgroundColor' | 'bg'>,
    Omit<NativeImageProps, keyof BoxStyleProps | 'source'> {
  source: PictureSource
}

/** A browser's picture takes its own size only a moment after it's drawn: what stands below would jump. */
const sizeOf = (source: NativeImageProps['source']) =>
  source && typeof source === 'object' && 'width' in source
    ? {width: source.width, height: source.height}
    : undefined

export const Image = ({source, style, ...props}: ImageProps) => {
  const isLoading = useIsSkeletonLoading()
  const {key, onError} = useReload()
  const own = resolveStyle(props)
  if (isLoading) return <SkeletonDisc style={[own.style, style as object]} />
  const picture = typeof source === 'string' ? images[source] : source
  return (
    <NativeImage
      key={key}
      resizeMode="contain"
      onError={onError}
      {...pictureRole(props.accessibilityLabel)}
      {...own.rest}
      source={picture}
      style={[sizeOf(picture), own.style, style]}
    />
  )
}
