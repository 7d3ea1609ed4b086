import type {PropsWithChildren} from 'react'
import {ToastContainer} from './ToastContainer'
import {ToastContext} from './ToastContext'
import {useToast} from './useToast'

export const ToastProvider = ({children}: PropsWithChildren) => {
  const {openToast, closeToast, ...toast} = useToast()
  return (
    <ToastContext value={{openToast, closeToast, isToastOpen: toast.content !== null}}>
      {children}
      <ToastContainer {...toast} />
    </ToastContext>
  )
}
