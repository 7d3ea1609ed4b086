import {Animated} from 'react-native'
import {Blur} from '@/platform/blur'

/** A blur with an opacity of its own: inside a layer that fades, a browser may never blur anything. */
export const FadingBlur = Animated.createAnimatedComponent(Blur)
