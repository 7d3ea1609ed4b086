/*
 * Feeds made-up scroll events from a three-page list to the handler and checks the page it
 * reports, where undefined means that the callback was never called.
 */
import {pageFromScrollOffset} from './pageFromScrollOffset'

const pageAt = (x: number, width: number) => {
  const report = jest.fn()
  const event = {nativeEvent: {contentOffset: {x}, layoutMeasurement: {width}}}
  pageFromScrollOffset(report, ['a', 'b', 'c'])(event as never)
  return report.mock.calls[0]?.[1]
}

// With a width of 411.43 the second page rests anywhere from 410 to 412, the even numbers around
// it, so 413 reports nothing.
test.each([
  [0, 360, 0],
  [360, 360, 1],
  [359, 360, undefined],
  [410, 411.43, 1],
  [412, 411.43, 1],
  [413, 411.43, undefined],
  [0, 0, undefined],
])('an offset of %p in a list %p wide is page %p', (x, width, page) => {
  expect(pageAt(x, width)).toBe(page)
})
