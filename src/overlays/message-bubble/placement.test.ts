/*
 * Checks the bubble's geometry with plain numbers: which anchor is chosen, where each anchor puts
 * the bubble, and how it is kept on the screen.
 */
import {chooseAnchor, placeBubble} from './placement'

/**
 * The middle is at 187.5, and a bubble goes below its target only if top is less than 812 - 350 =
 * 462.
 */
const screen = {screenWidth: 375, screenHeight: 812}

test.each([
  [{left: 10, top: 50}, 'bottom-left'],
  [{left: 300, top: 50}, 'bottom-right'],
  [{left: 10, top: 462}, 'top-left'],
  [{left: 188, top: 700}, 'top-right'],
])('a bubble without an anchor goes where there is room: %j', (place, anchor) => {
  expect(chooseAnchor({...place, width: 20, height: 20}, screen)).toBe(anchor)
})

/**
 * Its centre is at 190 and its lower edge at 440.
 */
const target = {left: 160, top: 400, width: 60, height: 40}

// For a bubble of 100 by 90, top-center gives 400 - 90 / 1.5 = 340 and 160 - 100 / 4 = 135. A pill
// shifts by 35: 190 - 35 = 155.
test.each([
  ['top-left', {}, {top: 310, left: 190}],
  ['top-right', {}, {top: 310, left: 90}],
  ['top-center', {}, {top: 340, left: 135}],
  ['bottom-left', {}, {top: 440, left: 190}],
  ['bottom-right', {}, {top: 440, left: 90}],
  ['top-left', {rounded: true}, {top: 310, left: 155}],
  ['top-right', {rounded: true}, {top: 310, left: 125}],
] as const)('%s bubble %j points at its target', (anchor, shape, place) => {
  expect(placeBubble({anchor, target, ...shape}, {width: 100, height: 90}, screen.screenWidth)).toEqual(place)
})

test('a bubble that would leave the screen moves back into it', () => {
  // Too wide for either side: 190 is cut to 375 - 220 - 10 = 145, and 190 - 220 = -30 is raised to
  // 10.
  const bubble = {width: 220, height: 90}
  expect(placeBubble({anchor: 'top-left', target}, bubble, screen.screenWidth).left).toBe(145)
  expect(placeBubble({anchor: 'top-right', target}, bubble, screen.screenWidth).left).toBe(10)
})
