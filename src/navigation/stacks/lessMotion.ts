import type {StackNavigationOptions} from '@react-navigation/stack'
import {motion} from '@/platform/motion'

const fading: StackNavigationOptions = {
  cardStyleInterpolator: ({current}) => ({cardStyle: {opacity: current.progress}}),
}

/** Where a screen would slide in, it fades in for whoever asked for less motion. */
export const lessMotion = () => (motion.isReduced() ? fading : undefined)
