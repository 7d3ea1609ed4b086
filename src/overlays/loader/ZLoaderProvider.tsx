import type {PropsWithChildren} from 'react'

export const ZLoaderProvider = ({children}: PropsWithChildren) => <>{children}</>
