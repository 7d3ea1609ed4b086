import {useModalSlot} from '../modal-slot/ModalContext'
import {ErrorModal} from './ErrorModal'
import type {ErrorModalContent} from './types'

/** Opens an error's content in the app-wide modal, named by its title unless it has a name of its own. */
export const useErrorModal = () => {
  const {openModal} = useModalSlot()
  return ({name, ...content}: ErrorModalContent & {name?: string}) =>
    openModal({name: name ?? content.title, component: <ErrorModal {...content} />})
}
