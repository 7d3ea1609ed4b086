/*
 * Hands the toast's controls down the tree; without a provider the defaults do nothing, and a
 * callback given to closeToast isn't called.
 */
import {createContext, useContext, type ReactElement} from 'react'

export type Toast = {
  openToast: (content: ReactElement) => void
  closeToast: (onClosed?: () => void) => void
  isToastOpen: boolean
}

export const ToastContext = createContext<Toast>({
  openToast: () => {},
  closeToast: () => {},
  isToastOpen: false,
})

export const useToastContext = () => useContext(ToastContext)
