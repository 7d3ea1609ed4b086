import {createContext} from 'react'

/** Offered to what a "Modal" route shows. Not the app-wide slot's context of the same name. */
export const ModalContext = createContext<{closeModal: () => void}>({closeModal: () => {}})
