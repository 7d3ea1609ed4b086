/*
 * Hands the step's props on to LockMissingCard unchanged and adds the child's wording; it holds no
 * state and starts no request itself.
 */
import {useTranslation} from '@/core/hooks/useTranslation'
import {LockMissingCard} from '../missing-card/LockMissingCard'
import type {ControlsStep} from './types'

export const LostOrStolenLockCard = (step: ControlsStep) => {
  const {t} = useTranslation('childCard')
  return (
    <LockMissingCard
      {...step}
      title={t('lostOrStolenLockCards.title')}
      paragraphs={t('lostOrStolenLockCards.main', {returnObjects: true})}
      cta={t('lostOrStolenLockCards.cta')}
    />
  )
}
