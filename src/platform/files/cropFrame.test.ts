/*
 * Checks which square of a picture lies under the circle after moving and zooming. Each case gives
 * a frame, taken as it is or made by keepFilled or zoomAt, and cutOf turns it into the picture's
 * dots.
 */
import {cutOf, keepFilled, zoomAt} from './cropFrame'

/**
 * At zoom 1 the square is 200 wide, so the picture can move 100 dots to either side and not at all
 * up or down.
 */
const wide = {width: 400, height: 200}
const start = {x: 0, y: 0, zoom: 1}

test.each([
  ['untouched, the middle', start, {left: 100, top: 0, side: 200}],
  [
    'moved right as far as it goes, its left end',
    keepFilled(wide, {x: 9, y: 9, zoom: 1}),
    {left: 0, top: 0, side: 200},
  ],
  [
    'moved left as far as it goes, its right end',
    keepFilled(wide, {x: -9, y: 0, zoom: 1}),
    {left: 200, top: 0, side: 200},
  ],
  ['twice as large, half as much', zoomAt(wide, start, 2), {left: 150, top: 50, side: 100}],
  [
    'made larger at the upper left corner, what was there',
    zoomAt(wide, start, 2, {x: -0.5, y: -0.5}),
    {left: 100, top: 0, side: 100},
  ],
  [
    'made smaller than the circle, the whole circle',
    zoomAt(wide, start, 0.1),
    {left: 100, top: 0, side: 200},
  ],
])('the circle shows of a picture, %s', (_, frame, expected) => {
  const {left, top, side} = cutOf(wide, frame)
  expect({left, top, side}).toEqual({
    left: expect.closeTo(expected.left),
    top: expect.closeTo(expected.top),
    side: expect.closeTo(expected.side),
  })
})
