import {createContext, useContext, type ReactElement} from 'react'
import type {ModalProps} from 'react-native'

export type ModalOptions = Partial<Omit<ModalProps, 'visible' | 'onRequestClose' | 'children'>> & {
  /** A tap beside the content does not close it. */
  isStatic?: boolean
  /** The content is drawn alone: no frame, shadow, backdrop or blur. */
  customStyles?: boolean
}

export type OpenModalParams = {
  /** For closing it and for analytics; people know it by its title. */
  name: string
  component: ReactElement
  config?: ModalOptions
}

type CloseModalOptions = {
  name?: string
  /** Close at once instead of after the running animations and touches. */
  overridInteractionManager?: boolean
}

export type ModalSlot = {
  openModal: (params: OpenModalParams) => void
  closeModal: (options?: CloseModalOptions) => void
  isModalOpen: boolean
}

export type IWithModalProps = ModalSlot

export const ModalContext = createContext<ModalSlot>({
  openModal: () => {},
  closeModal: () => {},
  isModalOpen: false,
})

/** The app-wide modal slot: one modal at a time. */
export const useModalSlot = () => useContext(ModalContext)
