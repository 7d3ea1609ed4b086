import {CardStatusEnum, CardTypeEnum} from '@/store/cards/types'
import type {MemberCardEntry} from '@/store/physicalCards/selectors'

const rank = ({type, status}: MemberCardEntry) =>
  (type === CardTypeEnum.DIGITAL ? 1 : -1) + (status === CardStatusEnum.ACTIVE ? 1 : 0)

/** The digital card first, and of each kind the active ones before the others. */
export const inOrderOfUse = (cards: readonly MemberCardEntry[]) =>
  [...cards].sort((a, b) => rank(b) - rank(a))
