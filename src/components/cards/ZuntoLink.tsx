/*
 * Draws an underlined label with the link role, and widens its touch area: a 16-high line with 14
 * on both sides answers over 44.
 */
import type {PressableProps} from 'react-native'
import {Text} from '@/design-system/components/Text'
import {Pressable} from '@/platform/pressable'

/**
 * These props come after the defaults and may replace them.
 */
interface ZuntoLinkProps extends Omit<PressableProps, 'children'> {
  label: string
}

/** A label that is pressed like a link. */
export const ZuntoLink = ({label, ...press}: ZuntoLinkProps) => (
  <Pressable accessibilityRole="link" accessibilityLabel={label} hitSlop={14} {...press}>
    <Text
      fontFamily="bold"
      fontSize={12}
      lineHeight={16}
      textAlign="center"
      textDecorationLine="underline"
      color="black"
    >
      {label}
    </Text>
  </Pressable>
)
