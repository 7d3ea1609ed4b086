import {useTranslation} from '@/core/hooks/useTranslation'
import {LockMissingCard} from '../missing-card/LockMissingCard'
import {useMissingCardId} from '../missing-card/useMissingCardId'
import type {ControlsStep} from './types'

export const LostOrStolenLockCard = (step: ControlsStep) => {
  const {t} = useTranslation('childCard')
  const isLocked = !!useMissingCardId(step)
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
