import {useEffect, useState} from 'react'
import {Animated, StyleSheet} from 'react-native'
import {useNativeDriver} from '@/platform/nativeDriver'
import {FadingBlur} from '../FadingBlur'

/** As long as the window above it takes to fade. */
const FADE_DURATION = 250

/** Lies under the modal's window: inside it nothing would be blurred before the window has faded in. */
export const SlotBlur = ({isShown}: {isShown: boolean}) => {
  const [opacity] = useState(() => new Animated.Value(0))
  const [isDrawn, setIsDrawn] = useState(false)
  if (isShown && !isDrawn) setIsDrawn(true)

  useEffect(() => {
    const toValue = isShown ? 1 : 0
    Animated.timing(opacity, {
      toValue,
      duration: FADE_DURATION,
      isInteraction: false,
      useNativeDriver,
    }).start(({finished}) => finished && setIsDrawn(isShown))
  }, [isShown, opacity])

  if (!isDrawn) return null
  return <FadingBlur style={[styles.blur, {opacity}]} tint="light" amount={10} />
}

const styles = StyleSheet.create({blur: {...StyleSheet.absoluteFill, pointerEvents: 'none'}})
