import type {ReactElement, ReactNode} from 'react'
import type {ImageSourcePropType} from 'react-native'

/** Props of the application's main button, as a content takes them. */
export type ModalButton = {
  label: string
  onPress?: () => void
  theme?: 'primary' | 'secondary'
} & Record<string, unknown>

/** An entry of the animation registry. */
export type AnimationSource = object

export type ErrorModalContent = {
  animatedViewSource?: AnimationSource
  imageSource?: ImageSourcePropType
  /** Key of the drawing registry. */
  svgSource?: string
  title: string
  body: ReactNode
  button: ModalButton
  secondaryButton?: ModalButton
}

export type ChoicesModalProps = {
  /** Key of the picture registry. */
  image: string
  body: ReactNode
  buttons: ModalButton[]
}

export type DismissableModalProps = {
  /** Key of the picture registry, or an element drawn as it is. */
  image?: string | ReactElement
  title?: string
  body: ReactNode
}

export type ConfirmationModalProps = {
  title: string
  body?: ReactNode
  children?: ReactNode
  onSuccess: () => void
}

export type InformationModalProps = {
  title: string
  animatedViewSource?: AnimationSource
  imageSource?: ImageSourcePropType
  svg?: ReactElement
  body: ReactNode
  button: ModalButton
}
