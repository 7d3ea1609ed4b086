import type {PropsWithChildren} from 'react'

export const NotificationCountProvider = ({children}: PropsWithChildren) => children
