/*
 * Shapes of what the modal contents are given. The error and information shapes both take in the
 * optional picture fields, and the buttons in these shapes are all described by ModalButton.
 */
import type {ReactElement, ReactNode} from 'react'
import type {ImageSourcePropType} from 'react-native'
import type {LottieSource} from '@/platform/lottie'
import type {ImageName} from '@/design-system/assets/images'
import type {SvgName} from '@/design-system/assets/svgIcons'
import type {ZuntoButtonProps} from '@/design-system/components/ZuntoButton'

/**
 * The handler is taken out and put back as optional and without arguments, so that a label alone
 * describes a button, as in the stock errors.
 */
export type ModalButton = Omit<ZuntoButtonProps, 'onPress'> & {onPress?: () => void}

export type ModalPicture = {
  animatedViewSource?: LottieSource
  imageSource?: ImageSourcePropType
}

export type ErrorModalContent = ModalPicture & {
  svgSource?: SvgName
  /**
   * Plain text, since useErrorModal also names the modal by it when no name is given.
   */
  title: string
  body: ReactNode
  button: ModalButton
  secondaryButton?: ModalButton
}

export type ChoicesModalProps = {
  image: ImageName
  body: ReactNode
  buttons: ModalButton[]
}

export type DismissableModalProps = {
  /** A picture's name, or an element drawn as it is. */
  image?: ImageName | ReactElement
  title?: string
  body: ReactNode
}

export type ConfirmationModalProps = {
  title: string
  body?: ReactNode
  children?: ReactNode
  onSuccess: () => void
  /** Runs on "No". */
  onRefusal?: () => void
}

export type InformationModalProps = ModalPicture & {
  title: string
  svg?: ReactElement
  body: ReactNode
  button: ModalButton
}
