/*
 * Draws nothing and leaves closeModal uncalled.
 */
import type {CloseModalProps} from './types'

export const MailingAddressConfirmedModalContent = (_props: CloseModalProps) => null
