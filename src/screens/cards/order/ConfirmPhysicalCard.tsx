import {useTranslation} from '@/core/hooks/useTranslation'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {backToCardManager} from '../backToCardManager'
import {TaskScreen} from '../TaskScreen'

export const ConfirmPhysicalCard = () => {
  const {t} = useTranslation('physicalCard')
  return (
    <TaskScreen
      svg="emailSent"
      title={t('confirmPhysicalCardScreen.title')}
      paragraphs={[t('confirmPhysicalCardScreen.main')]}
    >
      <ZuntoButton label={t('confirmPhysicalCardScreen.backToCardControlCta')} onPress={backToCardManager} />
    </TaskScreen>
  )
}
