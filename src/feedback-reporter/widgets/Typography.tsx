/*
 * Draws text in a variant and colour of the theme, and accepts some style values directly as
 * props.
 */
import {Text, type TextProps} from 'react-native'
import {linkPlace} from '@/design-system/components/linkPlace'
import {takeStyle, type StyleProps} from '../theme/styleProps'
import type {TextVariant} from '../theme/textVariants'
import type {ColorRole} from '../theme/theme'
import {useTheme} from '../theme/ThemeProvider'

interface TypographyProps extends TextProps, StyleProps<'textAlign' | 'fontSize' | 'lineHeight' | 'opacity'> {
  variant?: TextVariant
  color?: ColorRole
  hasError?: boolean
}

/**
 * hasError only picks the default colour, so a colour from the caller wins over it.
 */
export const Typography = ({
  variant = 'body1',
  hasError = false,
  color = hasError ? 'brandDanger' : 'brandSecondary',
  style,
  ...props
}: TypographyProps) => {
  const {colors, textVariants} = useTheme()
  // Splits the style shorthands from the props meant for Text. They override the variant, and
  // style overrides them.
  const own = takeStyle(props)
  return (
    <Text
      allowFontScaling={false}
      {...linkPlace(props)}
      {...own.rest}
      style={[textVariants[variant], {color: colors[color]}, own.style, style]}
    />
  )
}
