import type {OpenModalParams} from '../modal-slot/ModalContext'
import {defaultErrorContent} from './defaultErrorContent'
import {ErrorModal} from './ErrorModal'

/** Stands where a title would claim that something has failed. */
export const NO_ANSWER = 'No Answer Yet'

/** For whoever goes on without the answer. */
export const notKnownYetModal = (unknownEnd: string): OpenModalParams => ({
  name: 'Not known yet',
  component: (
    <ErrorModal {...defaultErrorContent.uhoh} title={NO_ANSWER} body={unknownEnd} button={{label: 'Close'}} />
  ),
})
