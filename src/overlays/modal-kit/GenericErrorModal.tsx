/*
 * Draws nothing and leaves closeModal uncalled.
 */
import type {CloseModalProps} from './types'

export const GenericErrorModal = (_props: CloseModalProps) => null
