/*
 * Hands the modal slot's context to withContextProps to make withModal.
 */
import {withContextProps} from '../withContextProps'
import {ModalContext} from './ModalContext'

export const withModal = withContextProps(ModalContext)
