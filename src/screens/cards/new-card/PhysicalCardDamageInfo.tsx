/*
 * Explains what happens with a damaged card and moves on; it sends nothing and stores nothing. The
 * single text is wrapped in an array because StepCard takes a list of paragraphs.
 */
import {useTranslation} from '@/core/hooks/useTranslation'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {StepCard} from '../StepCard'
import type {NewCardStep} from './types'

export const PhysicalCardDamageInfo = ({goToNextPage}: NewCardStep) => {
  const {t} = useTranslation('physicalCard')
  return (
    <StepCard
      svg="OrderPhysicalCard"
      title={t('physicalCardDamagedInfoScreen.title')}
      paragraphs={[t('physicalCardDamagedInfoScreen.main')]}
    >
      <ZuntoButton label={t('physicalCardDamagedInfoScreen.cta')} onPress={goToNextPage} />
    </StepCard>
  )
}
