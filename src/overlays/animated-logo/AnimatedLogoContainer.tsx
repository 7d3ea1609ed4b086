import type {PropsWithChildren} from 'react'

export type AnimatedLogoContainerProps = PropsWithChildren<{
  triggerAnimation: boolean
  onAnimationEndCallback?: () => void
}>

export const AnimatedLogoContainer = ({children}: AnimatedLogoContainerProps) => <>{children}</>
