/*
 * Leaves both calls empty and offers a CSS transition of height and opacity instead.
 */
import type {ViewStyle} from 'react-native'
import type {LayoutAnimations} from './types'

export const layoutAnimation: LayoutAnimations = {
  enable: () => {},
  animateNext: () => {},
  easedHeight: {
    transitionProperty: 'max-height, opacity',
    transitionDuration: '300ms',
    transitionTimingFunction: 'ease-in-out',
  } as ViewStyle,
}
