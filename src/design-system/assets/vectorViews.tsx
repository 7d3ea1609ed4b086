import {Platform, processColor, StyleSheet} from 'react-native'
import type {PathProps, PictureProps} from './drawing'

/**
 * The three system views that a drawing consists of. The library's own components bring much that drawings don't
 * need, gestures above all, and the first screen would wait for it.
 */
const SystemPicture =
  Platform.OS === 'android'
    ? require('react-native-svg/src/fabric/AndroidSvgViewNativeComponent').default
    : require('react-native-svg/src/fabric/IOSSvgViewNativeComponent').default
const SystemGroup = require('react-native-svg/src/fabric/GroupNativeComponent').default
const SystemPath = require('react-native-svg/src/fabric/PathNativeComponent').default

const brush = (colour: string) => {
  if (colour === 'none') return null
  return colour === 'currentColor' ? {type: 2} : {type: 0, payload: processColor(colour)}
}

/** The paths take these from the group around them. */
const roundLines = {
  fill: brush('black'),
  strokeLinecap: 1,
  strokeLinejoin: 1,
  propList: ['strokeLinecap', 'strokeLinejoin'],
}

export const Picture = ({viewBox, style, children, ...props}: PictureProps) => {
  const [minX, minY, vbWidth, vbHeight] = viewBox.split(' ').map(Number)
  const {width, height} = style
  return (
    <SystemPicture
      {...props}
      focusable={false}
      align="xMidYMid"
      meetOrSlice={0}
      minX={minX}
      minY={minY}
      vbWidth={vbWidth}
      vbHeight={vbHeight}
      bbWidth={width}
      bbHeight={height}
      style={[styles.picture, style, !!width && !!height && styles.fixed]}
    >
      <SystemGroup {...roundLines}>{children}</SystemGroup>
    </SystemPicture>
  )
}

const styles = StyleSheet.create({
  picture: {backgroundColor: 'transparent', borderWidth: 0},
  fixed: {flex: 0},
})

/** An element rather than a component: the first screen alone has forty paths. */
export const picturePath = ({d, fill, stroke, strokeWidth, opacity}: PathProps, key: number) => (
  <SystemPath
    key={key}
    d={d}
    fill={brush(fill)}
    stroke={stroke && brush(stroke)}
    strokeWidth={strokeWidth}
    opacity={opacity}
    propList={['fill', stroke && 'stroke', strokeWidth && 'strokeWidth'].filter(Boolean)}
  />
)
