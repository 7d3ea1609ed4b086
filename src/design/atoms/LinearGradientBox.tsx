/*
 * Turns names of palette colours into their values and draws a gradient through them. The children
 * travel with the remaining properties.
 */
import type {ReactNode} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import {Gradient, type GradientProps} from '@/platform/gradient'
import {baseTheme} from '../theme/baseTheme'

type PaletteName = keyof typeof baseTheme.colors

interface LinearGradientBoxProps extends Omit<GradientProps, 'colors' | 'style'> {
  /**
   * At least two names are required, since a gradient needs two ends.
   */
  colors: readonly [PaletteName, PaletteName, ...PaletteName[]]
  height?: number
  width?: number | `${number}%`
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** A box filled with a gradient between colours of the palette. */
export const LinearGradientBox = ({colors, height, width, style, ...gradient}: LinearGradientBoxProps) => {
  // `map` forgets that there are at least two, so the first two are taken out by name to rebuild
  // the list.
  const [first, second, ...more] = colors.map((name) => baseTheme.colors[name])
  return <Gradient {...gradient} colors={[first, second, ...more]} style={[{height, width}, style]} />
}
