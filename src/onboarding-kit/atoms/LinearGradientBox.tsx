/*
 * Looks the colour names up in the palette, turns the box props into a style and hands everything
 * else to `Gradient`.
 */
import type {StyleProp, ViewStyle} from 'react-native'
import {resolveStyle} from '@/design-system/style/resolveStyle'
import type {BoxStyleProps} from '@/design-system/style/styleProps'
import {Gradient, type GradientProps} from '@/platform/gradient'
import {colors as palette} from '../theme/baseTheme'

type PaletteName = keyof typeof palette

interface LinearGradientBoxProps extends BoxStyleProps, Omit<GradientProps, 'colors' | 'style'> {
  /**
   * A gradient needs at least two colours, which the type demands.
   */
  colors: readonly [PaletteName, PaletteName, ...PaletteName[]]
  style?: StyleProp<ViewStyle>
}

/** A box filled with a gradient between colours of the palette. */
export const LinearGradientBox = ({colors, style, ...props}: LinearGradientBoxProps) => {
  // `map` loses the promise of two entries; taking them apart restores it for `Gradient`.
  const [first, second, ...more] = colors.map((name) => palette[name])
  const own = resolveStyle(props)
  return <Gradient {...own.rest} colors={[first, second, ...more]} style={[own.style, style]} />
}
