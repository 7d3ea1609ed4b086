/*
 * Looks a drawing up by name and sets it in a box that carries the size and the role for screen
 * readers. In a loading area a disc of the same size takes its place.
 */
import type {ColorValue} from 'react-native'
import {svgIcons, type SvgName} from '../assets/svgIcons'
import {useIsSkeletonLoading} from '../skeleton/SkeletonArea'
import {Box, type BoxProps} from './Box'
import {pictureRole} from './pictureRole'
import {SkeletonDisc} from './SkeletonDisc'

export type {SvgName} from '../assets/svgIcons'

type Size = 'size' | 'width' | 'height'

export interface SvgProps
  extends
    Omit<BoxProps, 'children' | 'backgroundColor' | 'bg' | Size>,
    Partial<Record<Size, number | `${number}%`>> {
  source: SvgName
  /** For drawings that are painted in the current colour. */
  tintColor?: ColorValue
}

/** A vector drawing of the registry. */
export const Svg = ({source, tintColor, size, width = size, height = size, ...box}: SvgProps) => {
  const isLoading = useIsSkeletonLoading()
  if (isLoading) return <SkeletonDisc {...box} width={width} height={height} />
  const Drawing = svgIcons[source]
  // The types rule this out, but a name forced past them draws nothing instead of failing the
  // screen.
  if (!Drawing) return null
  const isRelative = typeof width === 'string' || typeof height === 'string'
  // The box already has the percentage: '50%' given again inside would be half of the half. One
  // relative side makes both fill the box, while a side left undefined stays so.
  const inside = (size?: number | string) => (isRelative && size !== undefined ? '100%' : size)
  return (
    <Box {...pictureRole(box.accessibilityLabel)} {...box} width={width} height={height}>
      <Drawing
        width={inside(width)}
        height={inside(height)}
        style={tintColor ? {color: tintColor as string} : undefined}
      />
    </Box>
  )
}
