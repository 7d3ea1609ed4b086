/*
 * Animates the next layout change with React Native's LayoutAnimation, easing in and out unless
 * told otherwise. Android needs `enable` first.
 */
import {LayoutAnimation, Platform, UIManager} from 'react-native'
import type {LayoutAnimations} from './types'

export const layoutAnimation: LayoutAnimations = {
  enable() {
    if (Platform.OS === 'android') UIManager.setLayoutAnimationEnabledExperimental?.(true)
  },
  animateNext: (config = LayoutAnimation.Presets.easeInEaseOut) => LayoutAnimation.configureNext(config),
}
