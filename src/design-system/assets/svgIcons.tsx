import type {ComponentType} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import Drawing, {Circle} from 'react-native-svg'
import {svgNames} from './names'

export type SvgName = (typeof svgNames)[number]

export interface DrawingProps {
  width?: number | string
  height?: number | string
  /** Drawings that paint in the current colour take the style's. */
  style?: StyleProp<ViewStyle & {color?: string}>
}

const StandIn = ({width = 40, height = 40}: DrawingProps) => (
  <Drawing width={width} height={height} viewBox="0 0 40 40">
    <Circle cx={20} cy={20} r={18} fill="#ededed" />
  </Drawing>
)

/** The vector drawings by their names. */
export const svgIcons = Object.fromEntries(svgNames.map((name) => [name, StandIn])) as unknown as Record<
  SvgName,
  ComponentType<DrawingProps>
>
