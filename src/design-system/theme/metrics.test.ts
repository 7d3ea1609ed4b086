/*
 * Loads the sizes afresh for a series of pretended devices and compares a few of them with what is
 * expected. The import is of a type only and vanishes when compiled, so the real module is first
 * loaded after the device has been set up.
 */
import type {metrics as Metrics} from './metrics'

interface Device {
  os: 'android' | 'ios' | 'web'
  window: {width: number; height: number}
  screenHeight?: number
  isPreview?: boolean
}

/** The sizes are read once, so each device needs the module anew. */
const metricsOf = ({os, window, screenHeight = window.height, isPreview}: Device) => {
  let metrics: typeof Metrics | undefined
  // The callback runs at once with an empty module registry, so `metrics` is filled before the
  // return and the next device starts anew.
  jest.isolateModules(() => {
    const native = jest.requireActual('react-native')
    native.Platform.OS = os
    native.StatusBar.currentHeight = 24
    jest
      .spyOn(native.Dimensions, 'get')
      .mockImplementation((which) => (which === 'window' ? window : {...window, height: screenHeight}))
    // `doMock` stays where it is written, unlike `mock`, which is hoisted, so it can use
    // `isPreview`. It must precede the `require` below.
    jest.doMock('@/core/config/Config', () => ({Config: {isLessonPreview: isPreview}}))
    metrics = require('./metrics').metrics
  })
  return metrics
}

// With equal window and screen heights, Android loses its bar: 800 - 24 = 776. The limits are
// strict: 670 is not below 670, nor 375 above 375.
test.each<[string, Device, Partial<typeof Metrics>]>([
  [
    "Android's window lies below the status bar",
    {os: 'android', window: {width: 360, height: 800}},
    {screenHeight: 776, statusBarHeight: 0, isBeta: true},
  ],
  [
    'unless the window is shorter than the screen already',
    {os: 'android', window: {width: 360, height: 776}, screenHeight: 800},
    {screenHeight: 776},
  ],
  [
    'a phone of 670 by 375 is neither small nor large',
    {os: 'ios', window: {width: 375, height: 670}},
    {screenHeight: 670, isSmallIPhone: false, isLargeIPhone: false, bottomSafeAreaViewHeight: 34},
  ],
  [
    'a lower one is small',
    {os: 'ios', window: {width: 376, height: 669}},
    {isSmallIPhone: true, isLargeIPhone: true, bottomSafeAreaViewHeight: 0},
  ],
  [
    'a lesson preview has the shape of a phone whatever its window',
    {os: 'web', window: {width: 1400, height: 900}, isPreview: true},
    {screenHeight: 900, screenWidth: (900 * 5) / 11},
  ],
])('%s', (_name, device, expected) => expect(metricsOf(device)).toMatchObject(expected))
