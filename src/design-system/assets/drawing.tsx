/*
 * Builds picture components from lists of shapes. The shapes become path elements once, when
 * drawing is called, and the component that it returns reuses them at each draw, while size,
 * colour and style are worked out anew. Picture and picturePath do the painting.
 */
import type {ReactNode} from 'react'
import {StyleSheet, type ColorValue, type StyleProp, type ViewStyle} from 'react-native'
import {Picture, picturePath} from './vectorViews'

export interface DrawingProps {
  width?: number | string
  height?: number | string
  testID?: string
  /** Drawings that paint in the current colour take the style's. */
  style?: StyleProp<ViewStyle & {color?: ColorValue}>
}

/** What a drawing asks of the system's vector views. */
export interface PictureProps {
  viewBox: string
  color: ColorValue
  style: ViewStyle
  testID?: string
  children: ReactNode
}

export interface PathProps {
  d: string
  fill: string
  stroke?: string
  strokeWidth?: number
  opacity?: number
}

/**
 * Read by position, with 0 to skip a place: a path, 0, red and 2 give no fill and a red line of
 * width 2.
 */
type Shape = readonly [
  path: string,
  fill?: string | 0,
  line?: string | 0,
  lineWidth?: number,
  opacity?: number,
]

/** A drawing of its own size; given one measure only, it keeps its proportions. */
export const drawing = (ownWidth: number, ownHeight: number, viewBox: string, shapes: readonly Shape[]) => {
  const paths = shapes.map(([d, fill, stroke, strokeWidth, opacity], index) =>
    picturePath(
      {
        d,
        fill: fill || 'none',
        stroke: stroke || undefined,
        strokeWidth: strokeWidth || undefined,
        opacity: opacity || undefined,
      },
      index,
    ),
  )

  const Drawing = ({width, height, style, testID}: DrawingProps) => {
    const isOwnSize = width === undefined && height === undefined
    const keepsRatio = !isOwnSize && (width === undefined || height === undefined)
    // A 24 by 12 drawing given only the width 48 gets the ratio 2 and so a height of 24. The
    // caller's style comes last and wins over these measures, and its colour is taken out for
    // Picture.
    const {color = 'black', ...look} = StyleSheet.flatten([
      isOwnSize ? {width: ownWidth, height: ownHeight} : ({width, height} as ViewStyle),
      keepsRatio && {aspectRatio: ownWidth / ownHeight},
      style,
    ]) as ViewStyle & {color?: ColorValue}
    return (
      <Picture viewBox={viewBox} color={color} style={look} testID={testID}>
        {paths}
      </Picture>
    )
  }
  return Drawing
}
