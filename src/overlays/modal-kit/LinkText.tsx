import {Text, type TextProps} from '@/design-system/components/Text'

/** An inline link inside a rich text. */
export const LinkText = (props: TextProps) => <Text accessibilityRole="link" {...props} />
