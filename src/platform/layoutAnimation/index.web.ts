import type {LayoutAnimations} from './types'

export const layoutAnimation: LayoutAnimations = {
  enable: () => {},
  animateNext: () => {},
}
