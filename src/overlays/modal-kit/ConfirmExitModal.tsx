/*
 * Draws nothing and calls neither closeModal nor onExit.
 */
import type {ConfirmExitModalProps} from './types'

export const ConfirmExitModal = (_props: ConfirmExitModalProps) => null
