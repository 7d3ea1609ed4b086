import type {ReactElement} from 'react'
import {StyleSheet} from 'react-native'
import {render} from '@testing-library/react-native'
import {Path, Svg} from 'react-native-svg'
import {Picture, picturePath} from './vectorViews'

/** What the system's views are given; handlers are no part of a drawing. */
const handedOver = (picture: ReactElement) => {
  const {props, ...view} = JSON.parse(JSON.stringify(render(picture).toJSON()))
  // The library gives the lines' ends to the group inside, and leaves them on the picture too.
  const inside = {strokeLinecap: undefined, strokeLinejoin: undefined}
  return {...view, props: {...props, ...inside, style: StyleSheet.flatten(props.style)}}
}

test('the system’s views are given what the library’s own components give them', () => {
  const picture = {viewBox: '1 2 48 24', color: 'red', style: {width: 24, height: 12, margin: 5}, testID: 'a'}
  const paths = [
    {d: 'M0 0L8 8', fill: 'none', stroke: '#ff007a', strokeWidth: 2, opacity: 0.5},
    {d: 'M8 8L0 0', fill: 'currentColor', stroke: 'currentColor'},
    {d: 'M0 8L8 0', fill: '#13d1fb80'},
  ]
  expect(handedOver(<Picture {...picture}>{paths.map(picturePath)}</Picture>)).toEqual(
    handedOver(
      <Svg {...picture} style={[picture.style]} strokeLinecap="round" strokeLinejoin="round">
        {paths.map((path) => (
          <Path key={path.d} {...path} />
        ))}
      </Svg>,
    ),
  )
})
