import {createContext, useContext, type ReactElement} from 'react'

type ToastHostControls = {
  /** Shows the element near the top of the screen; a toast that is shown already gives way. */
  showToast: (content: ReactElement) => void
}

export const ToastHostContext = createContext<ToastHostControls>({showToast: () => {}})

/** The second toast host, for confirmations; it is independent of `ToastContext`. */
export const useToastHost = () => useContext(ToastHostContext)
