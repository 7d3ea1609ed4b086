import type {ReactElement} from 'react'
import {Image} from '@/design-system/components/Image'
import {Lottie} from './Lottie'
import type {ModalPicture} from './types'

type DialogPictureProps = ModalPicture & {
  /** Drawn when there is neither an animation nor a picture. */
  otherwise?: ReactElement
}

/** The one picture at the top of a content. */
export const DialogPicture = ({animatedViewSource, imageSource, otherwise}: DialogPictureProps) => {
  if (animatedViewSource) return <Lottie source={animatedViewSource} autoPlay />
  if (imageSource) return <Image source={imageSource} mb={30} />
  return otherwise ?? null
}
