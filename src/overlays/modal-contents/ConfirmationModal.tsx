import type {ConfirmationModalProps} from './types'

export const ConfirmationModal = (_props: ConfirmationModalProps) => null
