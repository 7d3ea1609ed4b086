import {useTranslation} from '@/core/hooks/useTranslation'
import {CardStatusEnum} from '@/store/cards/types'
import {LockMissingCard} from '../missing-card/LockMissingCard'
import {useFirstCardId} from '../missing-card/useMissingCardId'
import type {ControlsStep} from './types'

export const LostOrStolenLockCard = (step: ControlsStep) => {
  const {t} = useTranslation('childCard')
  const isLocked = !!useFirstCardId(step.memberId, CardStatusEnum.FROZEN)
  return (
    <LockMissingCard
      {...step}
      canSkip={isLocked}
      title={t('lostOrStolenLockCards.title')}
      paragraphs={t('lostOrStolenLockCards.main', {returnObjects: true})}
      cta={t('lostOrStolenLockCards.cta')}
    />
  )
}
