import {StyledText, type TextProps} from './Text'

interface LinkProps extends Omit<TextProps, 'children' | 'onPress' | 'accessibilityLabel'> {
  children: string
  onPress: () => void
  disabled?: boolean
  /** Says where the link leads when its words alone don't. */
  accessibilityLabel?: string
}

/** A run of text that is pressed; it takes the weight and size of the text around it. */
export const Link = ({children, onPress, disabled = false, ...text}: LinkProps) => (
  <StyledText
    accessibilityRole="link"
    aria-disabled={disabled}
    textDecoration="underline"
    {...text}
    onPress={disabled ? undefined : onPress}
  >
    {children}
  </StyledText>
)
