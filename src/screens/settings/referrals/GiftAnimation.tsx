/*
 * Plays the gift animation from a progress value between 0 and 1, stopping when a modal opens and
 * going on from the same place when it closes.
 */
import {useEffect, useState} from 'react'
import {Animated, Easing} from 'react-native'
import {lottieAnimations} from '@/design-system/assets/lottieAnimations'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {LottiePlayer} from '@/platform/lottie'

const DURATION = 3000

/** Unwraps once, and waits while a modal hides it. */
export const GiftAnimation = () => {
  const {isModalOpen} = useModalSlot()
  const [progress] = useState(() => new Animated.Value(0))

  useEffect(() => {
    if (isModalOpen) return
    // Stopping hands over the progress reached, and only the rest is played: from 0.4 that is 0.6
    // of 3000, or 1800 milliseconds.
    progress.stopAnimation((played) => {
      Animated.timing(progress, {
        toValue: 1,
        duration: (1 - played) * DURATION,
        easing: Easing.linear,
        useNativeDriver: false,
      }).start()
    })
    return () => progress.stopAnimation()
  }, [isModalOpen, progress])

  return (
    <LottiePlayer
      source={lottieAnimations.gift}
      progress={progress}
      style={{width: 200, height: 200, marginBottom: 30, alignSelf: 'center'}}
    />
  )
}
