/*
 * Makes a round touch target of 50 by 50 with a ripple behind its children. A press starts the
 * ripple and calls the handler at once, without waiting for the animation.
 */
import {Animated, TouchableOpacity, type TouchableOpacityProps} from 'react-native'
import {useTheme} from '../theme/ThemeProvider'
import {useRipple} from './useRipple'

export const Button = ({onPress, children, style, ...touchable}: TouchableOpacityProps) => {
  const {colors} = useTheme()
  // The dot is 1 by 1, so a scale of 50 spans the whole button; overflow 'hidden' clips what
  // sticks out.
  const {scale, opacity, start} = useRipple({scale: 50, opacity: 0.5, duration: 300})
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.6}
      {...touchable}
      onPress={(event) => {
        start()
        onPress?.(event)
      }}
      style={[
        {
          width: 50,
          height: 50,
          borderRadius: 25,
          padding: 12,
          overflow: 'hidden',
          alignItems: 'center',
          justifyContent: 'center',
        },
        style,
      ]}
    >
      <Animated.View
        style={{
          position: 'absolute',
          width: 1,
          height: 1,
          borderRadius: 25,
          backgroundColor: colors.brandSecondary,
          opacity,
          transform: [{scale}],
        }}
      />
      {children}
    </TouchableOpacity>
  )
}
