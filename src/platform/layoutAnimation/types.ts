import type {LayoutAnimationConfig, ViewStyle} from 'react-native'

export interface LayoutAnimations {
  /** Old Android versions need it once at the start. */
  enable(): void
  /** Animates whatever the next state change moves. Nothing may wait for it: a browser doesn't animate. */
  animateNext(config?: LayoutAnimationConfig): void
  /** For a view that opens and closes by its greatest height: with it, a browser eases that much. */
  easedHeight?: ViewStyle
}
