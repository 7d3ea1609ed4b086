import type {PropsWithChildren} from 'react'

export const EmojiBubbleProvider = ({children}: PropsWithChildren) => <>{children}</>
