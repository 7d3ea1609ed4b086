import type {DismissableModalProps} from './types'

export const DismissableModal = (_props: DismissableModalProps) => null
