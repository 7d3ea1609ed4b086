/*
 * Draws nothing and calls neither closeModal nor clearRequestError.
 */
import type {LockCardErrorModalProps} from './types'

export const LockCardErrorModal = (_props: LockCardErrorModalProps) => null
