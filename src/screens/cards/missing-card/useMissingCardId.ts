import {CardStatusEnum, type CardStatus} from '@/store/cards/types'
import {useAppSelector} from '@/store/hooks'
import {selectPhysicalCardsByMemberId} from '@/store/physicalCards/selectors'
import type {MissingCardStep} from './types'

/** The first physical card of that status; an empty id when there is none, which no request gets through with. */
export const useFirstCardId = (memberId: string, status: CardStatus) =>
  useAppSelector(
    (state) =>
      selectPhysicalCardsByMemberId(state, memberId)?.find((card) => card.physicalCardStatus === status)
        ?.physicalCardId ?? '',
  )

export const useMissingCardId = ({memberId, formData}: Pick<MissingCardStep, 'memberId' | 'formData'>) => {
  const frozenCardId = useFirstCardId(memberId, CardStatusEnum.FROZEN)
  return formData.lockedCardId ?? frozenCardId
}
