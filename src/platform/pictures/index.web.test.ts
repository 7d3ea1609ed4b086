/*
 * Checks that the browser's file name follows the screen's pixel ratio while the picture keeps its
 * size in points.
 */
import {atScreenDensity} from './index.web'

const files = {bell: {uri: '/assets/bell.0f3c.png', width: 44, height: 44}}

// 1 leaves the name alone, 1.5 is rounded up to 2, and 4 is capped at 3.
test.each([
  [1, '/assets/bell.0f3c.png'],
  [1.5, '/assets/bell.0f3c@2x.png'],
  [4, '/assets/bell.0f3c@3x.png'],
])('a browser whose pixels are %s to a point shows %s at the same size', (ratio, uri) => {
  // `configurable` lets the next row define the ratio again.
  Object.defineProperty(window, 'devicePixelRatio', {value: ratio, configurable: true})
  expect(atScreenDensity(files).bell).toMatchObject({uri, width: 44, height: 44})
})
