/*
 * Draws the gradient as a CSS background whose angle follows the view's measured size. Layout
 * effects and `onLayout` both measure, and a changed angle renders again.
 */
import {useLayoutEffect, useRef, useState} from 'react'
import {View, type ViewStyle} from 'react-native'
import type {GradientProps} from './types'

export type {GradientProps} from './types'

const DOWNWARDS = 180

/** The package's own form learns its size, and with it the angle, only after the first picture: colours would turn. */
export function Gradient({colors, locations, start, end, style, children}: GradientProps) {
  const view = useRef<View>(null)
  const [angle, setAngle] = useState(DOWNWARDS)

  const measure = () => {
    const {offsetWidth, offsetHeight} = view.current as unknown as HTMLElement
    // Scaled by the size: from corner to corner, 100 by 100 gives 90 + 45 = 135 degrees, 200 by
    // 100 about 117.
    const across = ((end?.x ?? 0) - (start?.x ?? 0)) * offsetWidth
    const down = ((end?.y ?? 1) - (start?.y ?? 0)) * offsetHeight
    setAngle(90 + (Math.atan2(down, across) * 180) / Math.PI)
  }
  // Runs after every render but before painting; setting an equal angle ends the cycle.
  useLayoutEffect(measure)

  const stops = colors.map((color, index) => (locations ? `${color} ${locations[index] * 100}%` : color))
  const backgroundImage = `linear-gradient(${angle}deg, ${stops.join(', ')})`
  return (
    <View ref={view} onLayout={measure} style={[style, {backgroundImage} as ViewStyle]}>
      {children}
    </View>
  )
}
