/*
 * Wraps a touchable card in an animated scale: a press springs it to 0.95 and letting go springs
 * it back to 1.
 */
import {useState} from 'react'
import {Animated} from 'react-native'
import {TouchableBox, type TouchableBoxProps} from '@/design-system/components/TouchableBox'
import {useNativeDriver} from '@/platform/nativeDriver'
import {useLessMotion} from '@/platform/motion/useLessMotion'

/** A card that gives way under the finger and springs back. */
export const PlayCard = (props: TouchableBoxProps) => {
  const isCalm = useLessMotion()
  // Made once by the lazy initialiser, so a render in the middle of a spring keeps the same value.
  const [scale] = useState(() => new Animated.Value(1))
  const springTo = (toValue: number) =>
    Animated.spring(scale, {
      toValue,
      speed: 40,
      bounciness: 12,
      isInteraction: false,
      useNativeDriver,
    }).start()

  // The hooks come before this return, so the setting may change while the card is shown.
  if (isCalm) return <TouchableBox card {...props} />
  return (
    <Animated.View style={{transform: [{scale}]}}>
      <TouchableBox
        card
        activeOpacity={0.9}
        {...props}
        onPressIn={() => springTo(0.95)}
        onPressOut={() => springTo(1)}
      />
    </Animated.View>
  )
}
