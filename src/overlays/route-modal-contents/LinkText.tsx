import {Text, type TextProps} from '@/design-system/components/Text'

interface Props extends Omit<TextProps, 'onPress'> {
  onPress?: () => void
}

/** An inline link inside a rich text. */
export const LinkText = (props: Props) => <Text accessibilityRole="link" {...props} />
