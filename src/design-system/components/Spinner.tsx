import {useEffect, useRef, useState} from 'react'
import {Animated, Easing} from 'react-native'
import {LottiePlayer} from '@/platform/lottie'
import {Box, type BoxProps} from './Box'
import {spinnerArt, type SpinnerVariant} from './spinnerArt'
import {LOOP_BACK_POINT, SPINNER_ANIMATION_DURATION} from './spinnerTiming'

interface SpinnerProps extends Omit<BoxProps, 'children'> {
  isLoading?: boolean
  isFailed?: boolean
  /** Called when the check or cross has been drawn; never once the spinner has gone. */
  onLoadingFinish?: () => void
  size?: number
  variant?: SpinnerVariant
}

/** Loops while an action runs, then ends with a check or a cross. */
export const Spinner = ({
  isLoading = false,
  isFailed = false,
  onLoadingFinish,
  size = 30,
  variant = 'primary',
  ...box
}: SpinnerProps) => {
  const [progress] = useState(() => new Animated.Value(0))
  const [phase, setPhase] = useState<'idle' | 'looping' | 'ending'>('idle')
  const finish = useRef(onLoadingFinish)

  if (isLoading && phase === 'idle') setPhase('looping')
  if (!isLoading && phase === 'looping') setPhase('ending')

  useEffect(() => {
    finish.current = onLoadingFinish
  })

  useEffect(() => {
    if (phase === 'idle') return
    const move = (toValue: number, easing: (value: number) => number) =>
      Animated.timing(progress, {
        toValue,
        easing,
        duration: SPINNER_ANIMATION_DURATION,
        useNativeDriver: false,
      })
    if (phase === 'looping') {
      progress.setValue(0)
      const loop = Animated.loop(move(LOOP_BACK_POINT, Easing.ease))
      loop.start()
      return () => loop.stop()
    }
    move(1, Easing.inOut(Easing.ease)).start()
    // By the clock: an animation also ends when it is interrupted, and stands still in a hidden page.
    const ending = setTimeout(() => {
      setPhase('idle')
      finish.current?.()
    }, SPINNER_ANIMATION_DURATION)
    return () => clearTimeout(ending)
  }, [phase, progress])

  return (
    <Box
      accessibilityRole="progressbar"
      accessibilityLabel={phase === 'ending' && isFailed ? 'Failed' : 'Loading'}
      {...box}
    >
      <LottiePlayer
        source={spinnerArt(variant, isFailed)}
        progress={progress}
        style={{width: size, height: size}}
      />
    </Box>
  )
}
