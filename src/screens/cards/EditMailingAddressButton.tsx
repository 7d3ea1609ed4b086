import {useTranslation} from '@/core/hooks/useTranslation'
import {Button} from '@/design-system/components/Button'
import {navigate} from '@/routing/navigation'
import {useIsHeld} from '@/routing/StayingScreen'

/** The screen below stays as it is and shows the new address afterwards, unless the card has been ordered. */
export const EditMailingAddressButton = () => {
  const isHeld = useIsHeld()
  const {t} = useTranslation('physicalCard')
  return (
    <Button
      variant="secondary"
      width="100%"
      disabled={isHeld}
      onPress={() => navigate('SettingsStack', {screen: 'MailingAddressEdit'})}
    >
      {t('orderPhysicalCardScreen.mailAddressCta')}
    </Button>
  )
}
