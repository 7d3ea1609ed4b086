import {Platform} from 'react-native'
import {TransitionPresets, type StackNavigationOptions} from '@react-navigation/stack'

/** One screen stands in place of the other at once. */
export const noAnimation: StackNavigationOptions = {animation: 'none'}

const fromBottom =
  Platform.OS === 'android'
    ? TransitionPresets.RevealFromBottomAndroid
    : TransitionPresets.ModalSlideFromBottomIOS

/** The screen comes up from the bottom edge. A browser shows it at once, like every other one. */
export const modalAnimation: StackNavigationOptions =
  Platform.OS === 'web' ? noAnimation : {...fromBottom, animation: 'default'}
