import {circlePosition} from './circlePosition'

test('the circle meets the third of five tabs', () => {
  const {start, step} = circlePosition(375, 5)
  expect(start + 2 * step).toBe(143.5)
})
