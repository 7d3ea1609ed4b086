import {Platform} from 'react-native'
import {StyledText, type TextProps} from '@/design-system/components/Text'

interface LinkProps extends Omit<TextProps, 'children' | 'onPress' | 'accessibilityLabel'> {
  children: string
  onPress: () => void
  disabled?: boolean
  /** Says where the link leads when its words alone don't. */
  accessibilityLabel?: string
}

/** A run of text that is pressed; it takes the weight and size of the text around it. */
export const Link = ({children, onPress, disabled = false, ...text}: LinkProps) => {
  // A browser presses buttons by their keys, but not texts.
  const keys = Platform.OS === 'web' && {
    tabIndex: disabled ? -1 : 0,
    onKeyDown: ({key}: {key: string}) => key === 'Enter' && !disabled && onPress(),
  }
  return (
    <StyledText
      accessibilityRole="link"
      aria-disabled={disabled}
      textDecoration="underline"
      {...text}
      {...keys}
      onPress={disabled ? undefined : onPress}
    >
      {children}
    </StyledText>
  )
}
