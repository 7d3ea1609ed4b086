import {processColor} from 'react-native'

/**
 * The two parts of the vector library that a drawing consists of. Its index brings seventy more, whose loading the
 * first screen would wait for.
 */
export const Picture: typeof import('react-native-svg').Svg =
  require('react-native-svg/src/elements/Svg').default
const SystemPath = require('react-native-svg/src/fabric/PathNativeComponent').default

export interface PathProps {
  d: string
  fill: string
  stroke?: string
  strokeWidth?: number
  opacity?: number
}

const brush = (colour: string) => {
  if (colour === 'none') return null
  return colour === 'currentColor' ? {type: 2} : {type: 0, payload: processColor(colour)}
}

/** The library's own component also prepares each of a picture's many paths for gestures, which ours don't have. */
export const PicturePath = ({d, fill, stroke, strokeWidth, opacity}: PathProps) => (
  <SystemPath
    d={d}
    fill={brush(fill)}
    stroke={stroke && brush(stroke)}
    strokeWidth={strokeWidth}
    opacity={opacity}
    propList={['fill', stroke && 'stroke', strokeWidth && 'strokeWidth'].filter(Boolean)}
  />
)
