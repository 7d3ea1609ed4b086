/*
 * Checks the geometry of the tab bar on three widths.
 */
import {circlePosition, FOCUSED_YELLOW_CIRCLE_SIZE, tabWidth} from './circlePosition'

test.each([320, 375, 430])(
  'on a bar %i wide the circle meets the middle of the third of five tabs',
  (width) => {
    const {start, step} = circlePosition(width, 5)
    // For 320: 21 + 2 * 60 + 19 = 160.
    expect(start + 2 * step + FOCUSED_YELLOW_CIRCLE_SIZE / 2).toBeCloseTo(width / 2)
    // The 20 is the padding of both sides.
    expect(tabWidth(width, 5) * 5).toBeLessThanOrEqual(width - 20)
  },
)
