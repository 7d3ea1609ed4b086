/*
 * Renders a text beside an info icon. The variant decides the look: `light` lies on the page
 * without padding or rounded corners, while the other variants get a coloured box with a white
 * icon and white text.
 */
import type {ReactNode} from 'react'
import type {StyleProp, TextStyle, ViewStyle} from 'react-native'
import {Box} from '@/design-system/components/Box'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'

/**
 * `as const` keeps the literal values, from which the type below is derived.
 */
export const InformationMessageVariantEnum = {LIGHT: 'light', DARK: 'dark', ERROR: 'error'} as const
type InformationMessageVariant =
  (typeof InformationMessageVariantEnum)[keyof typeof InformationMessageVariantEnum]

interface InformationMessageProps {
  children?: ReactNode
  variant?: InformationMessageVariant
  isCentered?: boolean
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

/**
 * Keyed by the values of the enum above, so a new variant needs its colour here too.
 */
const BACKGROUNDS = {light: 'transparent', dark: 'black', error: 'red'}

/** A line that explains: on the page itself, or in a dark or red box. */
export const InformationMessage = ({
  children,
  variant = 'light',
  isCentered = false,
  style,
  textStyle,
}: InformationMessageProps) => {
  // An empty string counts as no children, so a caller can pass an optional text without checking
  // it first.
  if (!children) return null
  const isBoxed = variant !== 'light'
  return (
    <Box
      flexDirection="row"
      backgroundColor={BACKGROUNDS[variant]}
      borderRadius={isBoxed ? 15 : 0}
      p={isBoxed ? 10 : 0}
      style={style}
    >
      <Box mt={7} mr={10}>
        <Image source={isBoxed ? 'infoIconWhite' : 'infoIcon'} width={20} height={20} />
      </Box>
      <Text
        variant="tiny"
        color={isBoxed ? 'white' : 'textHighEmphasis'}
        fontSize={10}
        lineHeight={15.6}
        mt={7}
        mb={8}
        mr={10}
        flex={isCentered ? undefined : 4}
        style={textStyle}
      >
        {children}
      </Text>
    </Box>
  )
}
