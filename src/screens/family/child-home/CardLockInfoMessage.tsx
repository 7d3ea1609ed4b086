import {useLayoutEffect, useState} from 'react'
import {InfoCard} from '@/components/cards/InfoCard'
import {useTranslation} from '@/core/hooks/useTranslation'
import type {CardProps} from '@/design-system/components/Card'
import {Text} from '@/design-system/components/Text'
import {layoutAnimation} from '@/platform/layoutAnimation'
import {isCurrentUserCardLocked} from '@/store/cards/selectors'
import {useAppSelector} from '@/store/hooks'
import {getCurrentUserMemberId} from '@/store/members/selectors'
import {selectHasAllLockedCard, selectPhysicalCardIsLocked} from '@/store/physicalCards/selectors'
import type {RootState} from '@/store/types'

/** Which cards the child can't use now. */
const selectLockMessage = (state: RootState) => {
  const memberId = getCurrentUserMemberId(state)
  if (selectHasAllLockedCard(state, memberId)) return 'messages.allCardLocked'
  if (isCurrentUserCardLocked(state)) return 'messages.digitalCardLocked'
  return selectPhysicalCardIsLocked(state, memberId) ? 'messages.physicalCardLocked' : undefined
}

/** Tells a child that a card is locked; nothing while none is. */
export const CardLockInfoMessage = (card: Omit<CardProps, 'children'>) => {
  const {t} = useTranslation('childHome')
  const message = useAppSelector(selectLockMessage)
  const [shown, setShown] = useState<typeof message>()
  useLayoutEffect(() => {
    if (message === shown) return
    layoutAnimation.animateNext()
    // oxlint-disable-next-line react/set-state-in-effect -- an animation is asked for before its change
    setShown(message)
  }, [message, shown])
  if (!shown) return null
  return (
    <InfoCard my={20} {...card}>
      <Text variant="body2" color="white">
        {t(shown)}
      </Text>
    </InfoCard>
  )
}
