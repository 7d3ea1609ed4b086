export interface StatusBarProps {
  /** Drawn behind the system's icons. */
  backgroundColor?: string
  /** Colour of the system's icons. */
  icons?: 'light' | 'dark'
}
