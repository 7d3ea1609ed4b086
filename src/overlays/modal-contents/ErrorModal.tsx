import type {ErrorModalContent} from './types'

export const ErrorModal = (_props: ErrorModalContent) => null
