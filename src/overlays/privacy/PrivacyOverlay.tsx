import type {PropsWithChildren} from 'react'

export const PrivacyOverlay = ({children}: PropsWithChildren) => <>{children}</>
