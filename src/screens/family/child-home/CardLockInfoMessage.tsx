import {InfoCard} from '@/components/cards/InfoCard'
import {useTranslation} from '@/core/hooks/useTranslation'
import type {CardProps} from '@/design-system/components/Card'
import {Text} from '@/design-system/components/Text'
import {useEased} from '@/platform/layoutAnimation/useEased'
import {isCurrentUserCardLocked} from '@/store/cards/selectors'
import {useAppSelector} from '@/store/hooks'
import {getCurrentUserMemberId} from '@/store/members/selectors'
import {
  selectHasAllLockedCard,
  selectPhysicalCardIsLocked,
  selectPhysicalCardsByMemberId,
} from '@/store/physicalCards/selectors'
import type {RootState} from '@/store/types'

/** Which cards the child can't use now. */
const selectLockMessage = (state: RootState) => {
  const memberId = getCurrentUserMemberId(state)
  if (selectHasAllLockedCard(state, memberId)) return 'messages.allCardLocked'
  if (isCurrentUserCardLocked(state))
    // Where nobody has cards of plastic, members lack even the list of them.
    return selectPhysicalCardsByMemberId(state, memberId)
      ? 'messages.digitalCardLocked'
      : 'messages.allCardLocked'
  return selectPhysicalCardIsLocked(state, memberId) ? 'messages.physicalCardLocked' : undefined
}

/** Tells a child that a card is locked; nothing while none is. */
export const CardLockInfoMessage = (card: Omit<CardProps, 'children'>) => {
  const {t} = useTranslation('childHome')
  const message = useEased(useAppSelector(selectLockMessage))
  if (!message) return null
  return (
    <InfoCard my={20} {...card}>
      <Text variant="body2" color="white">
        {t(message)}
      </Text>
    </InfoCard>
  )
}
