import type {OpenModalParams} from '../modal-slot/ModalContext'
import {defaultErrorContent} from './defaultErrorContent'
import {ErrorModal} from './ErrorModal'

/** Says that something went wrong, and no more. */
export const uhOhModal: OpenModalParams = {
  name: defaultErrorContent.uhoh.title,
  component: <ErrorModal {...defaultErrorContent.uhoh} />,
}
