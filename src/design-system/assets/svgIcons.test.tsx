/*
 * Renders drawings taken from svgIcons and looks at the size and colour that reach the rendered
 * element, using drawn as the common helper.
 */
import {StyleSheet, processColor} from 'react-native'
import {render} from '@testing-library/react-native'
import {svgNames} from './names'
import {svgIcons, type SvgName} from './svgIcons'

const drawn = (name: SvgName, props = {}) => {
  const Drawing = svgIcons[name]
  const {style, color} = render(<Drawing {...props} testID="drawing" />).getByTestId('drawing').props
  return {...StyleSheet.flatten(style), color}
}

test('every name has its drawing', () => {
  // Comparing arrays includes their order, so the getters have to follow the order of svgNames.
  expect(Object.keys(svgIcons)).toEqual([...svgNames])
  for (const name of svgNames) expect(drawn(name).width).toBeGreaterThan(0)
})

test('a drawing keeps its proportions when it is given one measure', () => {
  expect(drawn('ZuntoLogoHorizontal')).toMatchObject({width: 200, height: 50})
  // The ratio comes from the drawing's own size: 200 / 50 is 4.
  expect(drawn('ZuntoLogoHorizontal', {width: '100%'})).toMatchObject({width: '100%', aspectRatio: 4})
})

test('the colour of the style becomes the current colour, which is black otherwise', () => {
  // The colour may arrive as the string given or as the number processColor makes of it; either is
  // accepted.
  const asDrawn = (colour: string) => [colour, processColor(colour)]
  expect(asDrawn('red')).toContain(drawn('ChevronDown', {style: {color: 'red'}}).color)
  expect(asDrawn('black')).toContain(drawn('ChevronDown').color)
})
