import {Dimensions, Platform, StatusBar, useWindowDimensions} from 'react-native'
import {Config} from '@/core/config/Config'
import {phone} from './phone'

/** Width to height of the lesson preview. */
export const aspectRatio = 5 / 11

/** On a wide screen the application keeps the shape of a phone. */
const WIDEST = 480

const window = Dimensions.get('window')
const isAndroid = phone.os === 'android'
const isIOS = phone.os === 'ios'
const topInset = phone.room?.insets.top ?? 0
const hasNotch = topInset > 24

const androidHeight = () =>
  window.height === Dimensions.get('screen').height
    ? window.height - (StatusBar.currentHeight ?? 0)
    : window.height

const screenHeight = isAndroid ? androidHeight() : window.height

const widthIn = (window: {width: number}) => {
  if (Config.isLessonPreview) return aspectRatio * screenHeight
  if (Platform.OS !== 'web') return window.width
  // A phone that is turned after the start must still show all of it.
  const {width, height} = Dimensions.get('screen')
  return Math.min(window.width, width, height, WIDEST)
}

/** The application's width of now: a phone can be folded, and its "Display size" changed. */
export const useScreenWidth = () => widthIn(useWindowDimensions())

/** Sizes of the device, read once at the start. */
export const metrics = {
  screenHeight,
  screenWidth: widthIn(window),
  isAndroid,
  isBeta: isAndroid,
  isIOS,
  hasNotch,
  isSmallIPhone: window.height < 670,
  isLargeIPhone: window.width > 375,
  statusBarHeight: isIOS ? (hasNotch ? Math.max(44, topInset) : 20) : 0,
  bottomSafeAreaViewHeight: window.height < 670 ? 0 : 34,
  extraSmallSpacing: 5,
  smallSpacing: 10,
  mediumSmallSpacing: 15,
  mediumSpacing: 20,
  mediumLargeSpacing: 25,
  largeSpacing: 30,
  spacing: (factor: number) => 10 * factor,
} as const
