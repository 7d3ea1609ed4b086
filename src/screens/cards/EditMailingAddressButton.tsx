import {useTranslation} from '@/core/hooks/useTranslation'
import {Button} from '@/design-system/components/Button'
import {navigate} from '@/routing/navigation'
import type {ServerActionState} from '@/store/requests/useServerAction'

/** The screen below stays as it is and shows the new address afterwards, unless the card has been ordered. */
export const EditMailingAddressButton = ({order}: {order: ServerActionState}) => {
  const {t} = useTranslation('physicalCard')
  return (
    <Button
      variant="secondary"
      width="100%"
      disabled={order.isLoading || order.status === 'succeeded'}
      onPress={() => navigate('SettingsStack', {screen: 'MailingAddressEdit'})}
    >
      {t('orderPhysicalCardScreen.mailAddressCta')}
    </Button>
  )
}
