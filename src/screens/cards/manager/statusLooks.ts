import type {SvgName} from '@/design-system/components/Svg'
import type {ColorName} from '@/design-system/theme/theme'
import {AccountStatusEnum, type AccountStatus, type CardStatus} from '@/store/cards/types'

interface StatusLook {
  text?: 'active' | 'locked' | 'ordered'
  fill?: ColorName
  color?: ColorName
  toggle: SvgName
  /** What the card counts as when its toggle is pressed. */
  account: AccountStatus
}

const locked: StatusLook = {
  text: 'locked',
  fill: 'black70',
  toggle: 'UnlockCardActive',
  account: AccountStatusEnum.DEACTIVATE,
}

const looks: Record<CardStatus, StatusLook> = {
  ACTIVE: {
    text: 'active',
    fill: 'confirmGreen',
    toggle: 'LockCardActive',
    account: AccountStatusEnum.ACTIVE,
  },
  CANCELLED: locked,
  FROZEN: locked,
  ORDERED: {
    text: 'ordered',
    fill: 'mediumGrey',
    color: 'textGrey',
    toggle: 'LockCardInActive',
    account: AccountStatusEnum.ACTIVE,
  },
}

const unknown: StatusLook = {toggle: 'LockCardActive', account: AccountStatusEnum.DEACTIVATE}

/** How each status is shown. The back end may know more of them than we do. */
export const lookOf = (status: CardStatus): StatusLook => looks[status] ?? unknown
