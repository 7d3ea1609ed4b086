import type {OpenModalParams} from '../modal-slot/ModalContext'
import {defaultErrorContent} from './defaultErrorContent'
import {ErrorModal} from './ErrorModal'

/** The title of whatever tells of an end that nobody knows: nothing has failed. */
export const NO_ANSWER = 'No Answer Yet'

export const UNKNOWN = 'It isn’t known yet whether this has worked. Please check before you try again.'

/** For whoever goes on without the answer. */
export const notKnownYetModal = (body = UNKNOWN): OpenModalParams => ({
  name: 'Not known yet',
  component: (
    <ErrorModal {...defaultErrorContent.uhoh} title={NO_ANSWER} body={body} button={{label: 'Close'}} />
  ),
})
