import type {ReactNode} from 'react'

export interface Splash {
  /** Both complete when the fade has ended, and never fail. The duration is in milliseconds. */
  hide(duration?: number): Promise<void>
  show(): Promise<void>
}

export interface SplashScreenProps {
  /** The logo, drawn in the centre. */
  children?: ReactNode
}
