import {CardStatusEnum, type CardStatus} from '@/store/cards/types'
import {useAppSelector} from '@/store/hooks'
import {selectPhysicalCardsByMemberId} from '@/store/physicalCards/selectors'
import type {MissingCardStep} from './types'

/** The first physical card, of that status if one is given; an empty id when there is none. */
export const useFirstCardId = (memberId: string, status?: CardStatus) =>
  useAppSelector(
    (state) =>
      selectPhysicalCardsByMemberId(state, memberId)?.find(
        (card) => !status || card.physicalCardStatus === status,
      )?.physicalCardId ?? '',
  )

/** The card that was locked on the way, or before; a card that never arrived is missing, too. */
export const useMissingCardId = ({memberId, formData}: Pick<MissingCardStep, 'memberId' | 'formData'>) => {
  const frozenCardId = useFirstCardId(memberId, CardStatusEnum.FROZEN)
  const firstCardId = useFirstCardId(memberId)
  return formData.lockedCardId ?? (frozenCardId || firstCardId)
}
