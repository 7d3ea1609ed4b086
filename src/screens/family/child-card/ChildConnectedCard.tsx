import Decimal from 'decimal.js'
import {getCardBalanceByMemberId} from '@/store/cards/selectors'
import {useAppSelector} from '@/store/hooks'
import {getChildById, isChildActivated} from '@/store/members/selectors'
import {selectActiveTaskCount} from './activeTasks'
import {ChildCard, type ChildCardModel} from './ChildCard'
import {useChildActions} from './useChildActions'
import {useChildCardMessage} from './useChildCardMessage'
import {useChildInvitationPendingActions} from './useChildInvitationPendingActions'

/** Stands for a child who isn't loaded yet. */
export const PLACEHOLDER: ChildCardModel = {
  childData: {},
  activeTasks: 0,
  childMemberId: '1',
  message: 'loading...',
  isPendingInvitation: false,
  childBalance: new Decimal(1),
}

export const useChildCardData = (childMemberId: string, index: number): ChildCardModel => {
  const childData = useAppSelector((state) => getChildById(state, childMemberId))
  const isPendingInvitation = !useAppSelector((state) => isChildActivated(state, childMemberId))
  const childBalance = useAppSelector((state) => getCardBalanceByMemberId(state, childMemberId))
  const activeTasks = useAppSelector((state) => selectActiveTaskCount(state, childMemberId))
  const message = useChildCardMessage(childMemberId)
  const actions = useChildActions(childMemberId)
  const invitationActions = useChildInvitationPendingActions(childMemberId)
  if (!childData) return PLACEHOLDER
  return {
    index,
    message,
    actions: isPendingInvitation ? invitationActions : actions,
    childMemberId,
    childBalance,
    childData,
    isPendingInvitation,
    activeTasks,
  }
}

/** One child's card, fed from the store: a change to one child draws one card again. */
export const ChildConnectedCard = ({childMemberId, index}: {childMemberId: string; index: number}) => (
  <ChildCard {...useChildCardData(childMemberId, index)} />
)
