import type {PropsWithChildren} from 'react'

export const ToastProvider = ({children}: PropsWithChildren) => <>{children}</>
