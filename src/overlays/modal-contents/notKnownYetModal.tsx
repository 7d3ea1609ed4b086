import type {OpenModalParams} from '../modal-slot/ModalContext'
import {defaultErrorContent} from './defaultErrorContent'
import {ErrorModal} from './ErrorModal'

const UNKNOWN = 'It isn’t known yet whether this has worked. Please check before you try again.'

/** For whoever goes on without the answer. */
export const notKnownYetModal = (body = UNKNOWN): OpenModalParams => ({
  name: 'Not known yet',
  component: (
    <ErrorModal {...defaultErrorContent.uhoh} title="No Answer Yet" body={body} button={{label: 'Close'}} />
  ),
})
