/*
 * Draws a page's art in a square, 110 or 200 a side. A page with an `image` key gets a still
 * drawing, which ignores `progress`; any other gets an animation, whose frame the caller sets.
 */
import type {Animated} from 'react-native'
import {lottieAnimations} from '@/design-system/assets/lottieAnimations'
import {Svg} from '@/design-system/components/Svg'
import {metrics} from '@/design-system/theme/metrics'
import {LottiePlayer} from '@/platform/lottie'
import type {PageArt} from './tutorials'

/** On a short screen the words need the room. */
const SIZE = metrics.isSmallIPhone ? 110 : 200
const size = {width: SIZE, height: SIZE}

interface TutorialArtProps {
  page: PageArt
  /** The frame of an animation. */
  progress: number | Animated.Value
}

export const TutorialArt = ({page, progress}: TutorialArtProps) =>
  'image' in page ? (
    <Svg source={page.image} {...size} />
  ) : (
    <LottiePlayer source={lottieAnimations[page.animation]} progress={progress} style={size} />
  )
