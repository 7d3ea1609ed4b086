/*
 * Turns one collapse value into the styles of the header's parts, and runs that value between its
 * two ends. Each style goes through along, so the parts move in step and stand still outside the
 * range. The band, wallet, cards and content margin follow the same value, so a new part needs
 * only its two end values here.
 */
import {Animated, Easing} from 'react-native'
import {animate} from '@/platform/interactions'
import {HEADER_CHILD_COLLAPSED_CAROUSEL_POSITION} from '../header/geometry'
import {
  CARDS_COLLAPSED_TOP,
  CARDS_EXPANDED_TOP,
  CAROUSEL_CARD_COLLAPSED_HEIGHT,
  CAROUSEL_CARD_EXPANDED_HEIGHT,
  childrenCarouselHeaderAnimationInputRange as inputRange,
} from './geometry'

/** A value that runs from its expanded to its collapsed end with the header. */
export const along = (value: Animated.Value, expanded: number, collapsed: number) =>
  value.interpolate({inputRange, outputRange: [expanded, collapsed], extrapolate: 'clamp'})

/** Scales about a point given by its distance from the centre. */
const scaledAbout = (x: number, y: number, scale: object) => ({
  transform: [{translateX: x}, {translateY: y}, scale, {translateX: -x}, {translateY: -y}] as never,
})

/**
 * Shared by the cards and the scroll surface above them, so that touches land where the cards are
 * seen.
 */
const cardsTop = (value: Animated.Value) => along(value, CARDS_EXPANDED_TOP, CARDS_COLLAPSED_TOP)

export const interpolatedValues = {
  headerContainer: (value: Animated.Value) => ({
    transform: [{translateY: along(value, 0, HEADER_CHILD_COLLAPSED_CAROUSEL_POSITION)}],
  }),
  walletHeaderContent: (value: Animated.Value) => ({opacity: along(value, 1, 0)}),
  carouselCardsView: (value: Animated.Value) => ({transform: [{translateY: cardsTop(value)}]}),
  // The shifts by 80 make the surface shrink about a point 80 above its centre, 1.5 below its top
  // edge, as half of 163 is 81.5. The top stays nearly in place while the height goes to 60.
  scrollView: (value: Animated.Value) => ({
    transform: [
      {translateY: cardsTop(value)},
      {translateY: -80},
      {scaleY: along(value, 1, CAROUSEL_CARD_COLLAPSED_HEIGHT / CAROUSEL_CARD_EXPANDED_HEIGHT)},
      {translateY: 80},
    ],
  }),
  chevronIconView: (value: Animated.Value) => ({
    opacity: along(value, 0, 1),
    ...scaledAbout(12.5, 12.5, {scale: along(value, 0, 1)}),
  }),
  carouselCard: (value: Animated.Value) => ({
    height: along(value, CAROUSEL_CARD_EXPANDED_HEIGHT, CAROUSEL_CARD_COLLAPSED_HEIGHT),
  }),
  // Scales about the top left corner of a picture 60 wide: expanded it stands in the middle, (160
  // - 60) / 2 = 50; collapsed it is 30 high with 15 above and below in a card of 60.
  carouselAvatar: (value: Animated.Value) => ({
    left: along(value, 50, 15),
    top: 15,
    ...scaledAbout(-30, -30, {scale: along(value, 1, 0.5)}),
  }),
  carouselUserContent: (value: Animated.Value) => ({left: along(value, 30, 55), top: along(value, 85, 9)}),
  carouselNameText: (value: Animated.Value) => scaledAbout(-50, 0, {scale: along(value, 1, 0.7)}),
  carouselBalanceText: (value: Animated.Value) => scaledAbout(-50, -20, {scale: along(value, 1, 0.714)}),
  carouselBalanceLabelText: (value: Animated.Value) => ({
    opacity: along(value, 1, 0),
    ...scaledAbout(-50, 0, {scale: along(value, 1, 0)}),
  }),
}

/**
 * An animation cut short by another reports finished as false, and its onDone is skipped. So a
 * collapse interrupted by an expansion can't mark the header as collapsed afterwards.
 */
const run = (value: Animated.Value, toValue: number, duration: number, onDone: () => void) =>
  animate(
    // Heights and places move too, which only the script can drive.
    Animated.timing(value, {toValue, duration, easing: Easing.inOut(Easing.ease), useNativeDriver: false}),
    ({finished}) => finished && onDone(),
  )

export const expandHeader = (value: Animated.Value, onDone: () => void) =>
  run(value, inputRange[0], 225, onDone)
export const collapseHeader = (value: Animated.Value, onDone: () => void) =>
  run(value, inputRange[1], 250, onDone)
