/*
 * Supplies the texts to LockMissingCard and passes the step's props through.
 */
import {useTranslation} from '@/core/hooks/useTranslation'
import {LockMissingCard} from '../missing-card/LockMissingCard'
import type {NewCardStep} from './types'

export const PhysicalCardLostOrStolenInfo = (step: NewCardStep) => {
  // Keys without a prefix are looked up in the first namespace; the lock texts need 'components:'.
  const {t} = useTranslation(['physicalCard', 'components'])
  return (
    <LockMissingCard
      {...step}
      title={t('components:physicalCardLock.title')}
      paragraphs={t('physicalCardLostorStolenInfoScreen.main', {returnObjects: true})}
      cta={t('components:physicalCardLock.cta')}
    />
  )
}
