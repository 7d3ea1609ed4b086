import {useTranslation} from '@/core/hooks/useTranslation'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {goBack} from '@/navigation/navigation'
import {TaskCard} from '../TaskCard'

export const LostOrStolenConfirmation = () => {
  const {t} = useTranslation('childCard')
  return (
    <TaskCard
      svg="emailSent"
      title={t('lostOrStolenConfirmation.title')}
      paragraphs={t('lostOrStolenConfirmation.main', {returnObjects: true})}
    >
      <ZuntoButton label={t('lostOrStolenConfirmation.cta')} onPress={goBack} />
    </TaskCard>
  )
}
