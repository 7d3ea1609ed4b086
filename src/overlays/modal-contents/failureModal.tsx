import {fateOf} from '@/store/orders/fate'
import type {OpenModalParams} from '../modal-slot/ModalContext'
import {ErrorModal} from './ErrorModal'
import {notKnownYetModal} from './notKnownYetModal'
import {notSent} from './notSent'
import {uhOhModal} from './uhOhModal'

/** For a failed change of whose end the page has nothing of its own to say. */
export const failureModal = (failure: unknown, unknownEnd?: string): OpenModalParams => {
  const fate = fateOf(failure)
  if (fate === 'refused') return uhOhModal
  if (fate === 'unknown') return notKnownYetModal(unknownEnd)
  return {name: notSent.title, component: <ErrorModal {...notSent} />}
}
