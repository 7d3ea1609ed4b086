/*
 * Draws a blurred layer with a loading card over everything, driven by two animated values. One
 * fades the layers and moves the card, the other plays the animation on it. The isHiding flag
 * decides whether the way in or the way out is started, and the end of the way out is reported to
 * the parent.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {Animated, Platform, StyleSheet, View} from 'react-native'
import {lottieAnimations} from '@/design-system/assets/lottieAnimations'
import {LottiePlayer} from '@/platform/lottie'
import {FadingBlur} from '../FadingBlur'
import {componentAnimations} from './componentAnimations'

/**
 * The overlay doesn't remove itself: the parent has to stop rendering it once onHidden is called.
 */
type LoaderOverlayProps = {isHiding: boolean; onHidden: () => void}

export const isAndroidPlatformZLoaderStyle = () =>
  Platform.OS === 'android'
    ? ({alignSelf: 'center', justifyContent: 'center', backgroundColor: 'white'} as const)
    : {}

/** Lies over the whole application and takes every touch. */
export const LoaderOverlay = ({isHiding, onHidden}: LoaderOverlayProps) => {
  // Made once and kept. A new value on each render would start the effects below again.
  const [slide] = useState(() => new Animated.Value(0))
  const [progress] = useState(() => new Animated.Value(0))
  // Calls the latest onHidden without being a dependency, so a parent that passes a new function
  // on each render doesn't restart the animation.
  const reportHidden = useEffectEvent(onHidden)

  useEffect(() => {
    if (isHiding) componentAnimations.animateOut(slide, () => reportHidden())
    else componentAnimations.animateIn(slide, progress)
  }, [isHiding, slide, progress])
  // Kept apart from the effect above, so that progress is stopped only on unmounting and not when
  // hiding begins.
  useEffect(() => () => progress.stopAnimation(), [progress])

  return (
    <View style={StyleSheet.absoluteFill}>
      {/* It blurs a little only, because it's drawn again with every frame of the animation above. */}
      <FadingBlur style={[StyleSheet.absoluteFill, {opacity: slide}]} tint="light" amount={2} />
      <Animated.View
        style={[styles.centre, {opacity: slide}]}
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel="Loading"
      >
        <Animated.View style={[styles.card, componentAnimations.interpolatedValues.modalContainer(slide)]}>
          <LottiePlayer
            source={lottieAnimations.Zloader}
            progress={progress}
            style={[styles.animation, isAndroidPlatformZLoaderStyle()]}
          />
        </Animated.View>
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  centre: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  card: {
    width: 150,
    borderRadius: 10,
    backgroundColor: 'white',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.15)',
    overflow: 'hidden',
  },
  animation: {width: '100%', aspectRatio: 1},
})
