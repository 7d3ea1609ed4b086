import {metrics} from '@/design-system/theme/metrics'
import {
  HEADER_CHILD_COLLAPSED_CAROUSEL_POSITION,
  HEADER_DEFAULT_HEIGHT_WITH_STATUS_BAR,
  HEADER_MAX_POSITION,
} from '../header/geometry'

export const CAROUSEL_CARD_WIDTH = 160
export const CAROUSEL_CARD_EXPANDED_HEIGHT = 163
export const CAROUSEL_CARD_COLLAPSED_HEIGHT = 60
export const CAROUSEL_CARD_CONTENT_PADDING = 15
export const CAROUSEL_CARD_AVATAR_SIZE = 60
export const CARD_USER_CONTENT_WIDTH = 100
export const CHEVRON_ICON_SIZE = 25
export const CHEVRON_ICON_HEIGHT = 28.7

/** How far a card in the centre stands from the left edge. */
export const sideInset = (screenWidth: number) => (screenWidth - CAROUSEL_CARD_WIDTH) / 2

/** The collapse: 0 is expanded, the upper end is collapsed. */
export const childrenCarouselHeaderAnimationInputRange = [
  0,
  HEADER_MAX_POSITION - HEADER_CHILD_COLLAPSED_CAROUSEL_POSITION,
]

export const CARDS_EXPANDED_TOP = HEADER_DEFAULT_HEIGHT_WITH_STATUS_BAR
export const CARDS_COLLAPSED_TOP = metrics.statusBarHeight + 25
