import {RequestButton} from '@/components/RequestButton'
import {useChangeOnce} from '@/components/useChangeOnce'
import {useTranslation} from '@/core/hooks/useTranslation'
import {replace} from '@/routing/navigation'
import {useScreenParams} from '@/routing/screen'
import {selectCurrentUsersMailingAddress, selectUpdateAddressLoading} from '@/store/addresses/selectors'
import {useAppSelector} from '@/store/hooks'
import {orderPhysicalCard} from '@/store/physicalCards/actions'
import {cardOrder} from '../cardOrder'
import {EditMailingAddressButton} from '../EditMailingAddressButton'
import {MailingAddressReview} from '../MailingAddressReview'
import {StepScreen} from '../StepScreen'

/** Orders a child's first physical card, to the parent's mailing address. */
export const OrderPhysicalCardScreen = () => {
  const {childMemberId} = useScreenParams('OrderPhysicalCard')
  const {t} = useTranslation('physicalCard')
  const address = useAppSelector(selectCurrentUsersMailingAddress)
  const isAddressChanging = useAppSelector(selectUpdateAddressLoading)
  const request = useChangeOnce(
    (mayRepeat) =>
      orderPhysicalCard({childId: childMemberId, addressIdShipTo: address?.addressId, mayRepeat}),
    cardOrder,
  )

  return (
    <StepScreen
      svg="OrderPhysicalCard"
      title={t('orderPhysicalCardScreen.title')}
      paragraphs={[t('orderPhysicalCardScreen.main')]}
    >
      <MailingAddressReview title={t('orderPhysicalCardScreen.mailingAddress')} />
      <RequestButton
        label={t('orderPhysicalCardScreen.confirmAndOrderCta')}
        request={request}
        // The card would go to the address before.
        disabled={isAddressChanging}
        onPress={() => void request.run()}
        onDone={() => replace('ConfirmPhysicalCard')}
        onRefused={request.explain}
      />
      <EditMailingAddressButton />
    </StepScreen>
  )
}
