import {metrics} from '@/design-system/theme/metrics'

export const HEADER_DEFAULT_HEIGHT = 88
export const HEADER_DEFAULT_HEIGHT_WITH_STATUS_BAR = HEADER_DEFAULT_HEIGHT + metrics.statusBarHeight
export const TITLE_CONTENT_PADDING_VERTICAL = metrics.statusBarHeight

/** The children carousel header, expanded and collapsed. */
export const HEADER_MAX_POSITION = 271 + metrics.statusBarHeight
export const HEADER_CHILD_COLLAPSED_CAROUSEL_HEIGHT = 100 + metrics.statusBarHeight
export const HEADER_CHILD_COLLAPSED_CAROUSEL_POSITION =
  HEADER_CHILD_COLLAPSED_CAROUSEL_HEIGHT - HEADER_MAX_POSITION

/** The room that the tabs take at the bottom. */
export const TAB_BAR_HEIGHT = metrics.hasNotch ? 100 : 80
