import type {SvgName} from '@/design-system/components/Svg'
import type {ColorName} from '@/design-system/theme/theme'
import type {CardStatus} from '@/store/cards/types'

interface StatusLook {
  text?: 'active' | 'locked' | 'ordered'
  fill?: ColorName
  color?: ColorName
  toggle: SvgName
}

const locked: StatusLook = {text: 'locked', fill: 'black70', toggle: 'UnlockCardActive'}

const looks: Record<CardStatus, StatusLook> = {
  ACTIVE: {text: 'active', fill: 'confirmGreen', toggle: 'LockCardActive'},
  CANCELLED: locked,
  FROZEN: locked,
  ORDERED: {text: 'ordered', fill: 'mediumGrey', color: 'textGrey', toggle: 'LockCardInActive'},
}

/** How each status is shown. The back end may know more of them than we do. */
export const lookOf = (status: CardStatus): StatusLook => looks[status] ?? {toggle: 'LockCardActive'}
