import type {PropsWithChildren} from 'react'

export const BottomSheetProvider = ({children}: PropsWithChildren) => <>{children}</>
