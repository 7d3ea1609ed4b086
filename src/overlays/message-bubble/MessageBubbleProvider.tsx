import type {PropsWithChildren} from 'react'

export const MessageBubbleProvider = ({children}: PropsWithChildren) => <>{children}</>
