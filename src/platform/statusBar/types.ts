export interface StatusBarProps {
  /** iOS only: Android keeps its icons in view. */
  isHidden?: boolean
  /** Drawn behind the system's icons. */
  backgroundColor?: string
  /** Colour of the system's icons. */
  icons?: 'light' | 'dark'
}
