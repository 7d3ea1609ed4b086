import type {PropsWithChildren} from 'react'

export const ToastHost = ({children}: PropsWithChildren) => <>{children}</>
