import {Text, type TextProps} from 'react-native'

/** An inline link inside a rich text. */
export const LinkText = (props: TextProps) => <Text accessibilityRole="link" {...props} />
