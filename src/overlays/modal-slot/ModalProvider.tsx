import type {PropsWithChildren} from 'react'

export const ModalProvider = ({children}: PropsWithChildren) => <>{children}</>
