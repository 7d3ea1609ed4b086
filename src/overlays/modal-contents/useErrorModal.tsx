import {unknownEndOf} from '@/store/orders/fate'
import {useModalSlot} from '../modal-slot/ModalContext'
import {ErrorModal} from './ErrorModal'
import type {ErrorModalContent} from './types'

/**
 * Opens an error's content in the app-wide modal, named by its title unless it has a name of its own. Given the failure,
 * it keeps to what is known: the content's own words may be a guess.
 */
export const useErrorModal = () => {
  const {openModal} = useModalSlot()
  return ({name, ...content}: ErrorModalContent & {name?: string}, failure?: unknown) =>
    openModal({
      name: name ?? content.title,
      component: <ErrorModal {...content} body={unknownEndOf(failure) ?? content.body} />,
    })
}
