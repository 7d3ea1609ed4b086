import type {ImageName} from '@/design-system/components/Image'
import type {SvgName} from '@/design-system/components/Svg'
import type {ColorName} from '@/design-system/theme/theme'
import type {CardStatus} from '@/store/cards/types'

interface StatusLook {
  /** What stands beside the card's name, and on which colours. */
  text?: 'active' | 'locked' | 'ordered'
  fill?: ColorName
  color?: ColorName
  /** The button that locks or unlocks it. */
  toggle: SvgName
  /** Lies over the picture of the card. */
  seal?: ImageName
}

/** To its child and to the parents. */
export const lockedLook = {
  text: 'locked',
  fill: 'black70',
  toggle: 'UnlockCardActive',
  seal: 'cardLock',
} as const satisfies StatusLook

const looks: Record<CardStatus, StatusLook> = {
  ACTIVE: {text: 'active', fill: 'confirmGreen', toggle: 'LockCardActive'},
  CANCELLED: lockedLook,
  FROZEN: lockedLook,
  ORDERED: {text: 'ordered', fill: 'mediumGrey', color: 'textGrey', toggle: 'LockCardInActive'},
}

/** How each status is shown. The back end may know more of them than we do. */
export const lookOf = (status: CardStatus): StatusLook => looks[status] ?? {toggle: 'LockCardActive'}
