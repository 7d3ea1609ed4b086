import {useTranslation} from '@/core/hooks/useTranslation'
import {Button} from '@/design-system/components/Button'
import {navigate} from '@/navigation/navigation'

/** The screen below stays as it is and shows the new address afterwards. */
export const EditMailingAddressButton = ({disabled}: {disabled?: boolean}) => {
  const {t} = useTranslation('physicalCard')
  return (
    <Button
      variant="secondary"
      width="100%"
      disabled={disabled}
      onPress={() => navigate('SettingsStack', {screen: 'MailingAddressEdit'})}
    >
      {t('orderPhysicalCardScreen.mailAddressCta')}
    </Button>
  )
}
