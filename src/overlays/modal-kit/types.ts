/*
 * Prop shapes for the modal kit: closeModal is required wherever CloseModalProps is built upon.
 */
import type {ReactNode} from 'react'

export type CloseModalProps = {closeModal: () => void}
export type ConfirmExitModalProps = CloseModalProps & {onExit?: () => void}
export type LockCardErrorModalProps = CloseModalProps & {clearRequestError: () => void}
export type ModalHeaderCorner = {body: ReactNode; onPress?: () => void; accessibilityLabel?: string}
