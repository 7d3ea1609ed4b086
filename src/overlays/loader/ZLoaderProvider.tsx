import {Animated, Platform, StyleSheet, View} from 'react-native'
import {useEffect, useEffectEvent, useRef, useState, type PropsWithChildren} from 'react'
import {lottieAnimations} from '@/design-system/assets/lottieAnimations'
import {noOutline} from '@/design-system/style/noOutline'
import {metrics} from '@/design-system/theme/metrics'
import {LottiePlayer} from '@/platform/lottie'
import {useNativeDriver} from '@/platform/nativeDriver'
import {FadingBlur} from '../FadingBlur'
import {inert} from '../focus/inert'
import {keepFocusOnCover} from '../focus/moveFocus'
import {ZLoaderContext} from './ZLoaderContext'

const MODAL_ANIMATION_DURATION = 350
const MODAL_TRANSLATE_Y_VALUE = 800
const LOADER_ANIMATION_DURATION = 6000

/** None of these counts as an interaction: a waiting application still closes its modals. */
const run = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, {toValue, duration, useNativeDriver, isInteraction: false})

const componentAnimations = {
  interpolatedValues: {
    modalContainer: (slide: Animated.Value) => ({
      transform: [
        {
          translateY: slide.interpolate({
            inputRange: [0, 1],
            outputRange: [MODAL_TRANSLATE_Y_VALUE, 0],
            extrapolate: 'clamp',
          }),
        },
      ],
    }),
  },
  animateIn: (slide: Animated.Value, progress: Animated.Value) =>
    run(slide, 1, MODAL_ANIMATION_DURATION).start(() =>
      Animated.loop(run(progress, 1, LOADER_ANIMATION_DURATION), {resetBeforeIteration: true}).start(),
    ),
  animateOut: (slide: Animated.Value, onDone: () => void) =>
    run(slide, 0, MODAL_ANIMATION_DURATION).start(onDone),
}

type LoaderOverlayProps = {isHiding: boolean; onHidden: () => void}

const isAndroidPlatformZLoaderStyle = () =>
  metrics.isAndroid
    ? ({alignSelf: 'center', justifyContent: 'center', backgroundColor: 'white'} as const)
    : {}

/** Lies over the whole application, takes every touch and has the focus. */
const LoaderOverlay = ({isHiding, onHidden}: LoaderOverlayProps) => {
  const [slide] = useState(() => new Animated.Value(0))
  const [progress] = useState(() => new Animated.Value(0))
  const cover = useRef<View>(null)
  const reportHidden = useEffectEvent(onHidden)

  useEffect(() => {
    if (isHiding) componentAnimations.animateOut(slide, () => reportHidden())
    else componentAnimations.animateIn(slide, progress)
  }, [isHiding, slide, progress])
  useEffect(() => () => progress.stopAnimation(), [progress])
  useEffect(() => keepFocusOnCover(cover.current), [])

  return (
    // No screen reader finds what is still transparent.
    <View
      ref={cover}
      style={[StyleSheet.absoluteFill, noOutline]}
      tabIndex={-1}
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="Loading"
    >
      {/* It blurs a little only, because it's drawn again with every frame of the animation above. */}
      <FadingBlur style={[StyleSheet.absoluteFill, {opacity: slide}]} tint="light" amount={2} />
      <Animated.View style={[styles.centre, {opacity: slide}]}>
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

/** A browser needs no more than `inert`, and the page can still be seen. */
const shinesThrough = Platform.OS === 'web' ? {'aria-hidden': undefined} : undefined

type Phase = 'hidden' | 'shown' | 'hiding'

/**
 * The one blocking loader: a single flag, without a counter; whoever turns it off first hides it.
 * A hide that has begun is always finished; a loader wanted again meanwhile comes back after it.
 */
export const ZLoaderProvider = ({children}: PropsWithChildren) => {
  const [isLoaderShowing, setIsLoading] = useState(false)
  const [phase, setPhase] = useState<Phase>('hidden')
  if (isLoaderShowing && phase === 'hidden') setPhase('shown')
  if (!isLoaderShowing && phase === 'shown') setPhase('hiding')

  return (
    <ZLoaderContext value={{setIsLoading, isLoaderShowing}}>
      <View style={styles.covered} {...inert(isLoaderShowing)} {...shinesThrough}>
        {children}
      </View>
      {phase !== 'hidden' && (
        <LoaderOverlay isHiding={phase === 'hiding'} onHidden={() => setPhase('hidden')} />
      )}
    </ZLoaderContext>
  )
}

const styles = StyleSheet.create({
  covered: {flex: 1},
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
