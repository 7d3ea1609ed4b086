/*
 * Draws a bordered button with a label, an optional icon and a ripple that spreads sideways from
 * the middle. A press starts the ripple and hands it the handler as a callback. While loading, a
 * spinner of the same height replaces the text, so the button keeps its height, and presses are
 * blocked.
 */
import type {ReactNode} from 'react'
import {ActivityIndicator, Animated, TouchableOpacity, View, type GestureResponderEvent} from 'react-native'
import {useTheme} from '../theme/ThemeProvider'
import {Typography} from './Typography'
import {useRipple} from './useRipple'

export interface ButtonWithLabelProps {
  /**
   * A plain string, since it is also the aria-label, which still names the button when the spinner
   * hides the text.
   */
  children: string
  onPress?: (event: GestureResponderEvent) => void
  isLoading?: boolean
  disabled?: boolean
  /**
   * With an icon the content starts at the left instead of the centre.
   */
  icon?: ReactNode
}

/** Calls its handler once the ripple has faded. */
export const ButtonWithLabel = ({
  children,
  onPress,
  isLoading = false,
  disabled = false,
  icon,
}: ButtonWithLabelProps) => {
  const {colors} = useTheme()
  // The bar is 5 wide and grows only through scaleX: 5 * 100 = 500 across.
  const {scale, opacity, start} = useRipple({scale: 100, opacity: 0.3, duration: 300})
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={children}
      aria-busy={isLoading}
      activeOpacity={0.6}
      disabled={disabled || isLoading}
      onPress={(event) => start(() => onPress?.(event))}
      style={{
        flex: 1,
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: icon ? 'flex-start' : 'center',
        minHeight: 40,
        margin: 8,
        paddingVertical: 6,
        paddingHorizontal: 16,
        borderWidth: 1,
        borderRadius: 4,
        borderColor: colors.brandSecondary,
        backgroundColor: colors.brandPrimary,
        overflow: 'hidden',
      }}
    >
      <Animated.View
        style={{
          position: 'absolute',
          left: '50%',
          width: 5,
          height: '150%',
          backgroundColor: colors.brandSecondary,
          opacity,
          transform: [{scaleX: scale}],
        }}
      />
      {icon}
      {isLoading ? (
        <ActivityIndicator aria-label="Loading" color={colors.brandSecondary} style={{height: 32}} />
      ) : (
        <View style={{height: 32, justifyContent: 'center'}}>
          <Typography variant="button" mb={0} opacity={disabled ? 0.5 : 1}>
            {children}
          </Typography>
        </View>
      )}
    </TouchableOpacity>
  )
}
