import type {InformationModalProps} from './types'

export const InformationModal = (_props: InformationModalProps) => null
