import type {ChoicesModalProps} from './types'

export const ChoicesModal = (_props: ChoicesModalProps) => null
