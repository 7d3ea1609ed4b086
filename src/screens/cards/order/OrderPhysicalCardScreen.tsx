/*
 * Joins the child's id from the screen's params with the address id from the store, and hands
 * MailedCardOrder a function that places the order. MailedCardOrder supplies the customer when it
 * calls that function, and once it is done the confirmation replaces this screen.
 */
import {useTranslation} from '@/core/hooks/useTranslation'
import {replace} from '@/routing/navigation'
import {useScreenParams} from '@/routing/screen'
import {selectCurrentUsersMailingAddress} from '@/store/addresses/selectors'
import {useAppSelector} from '@/store/hooks'
import {orderPhysicalCard} from '@/store/physicalCards/actions'
import {MailedCardOrder} from '../MailedCardOrder'
import {StepScreen} from '../StepScreen'

/** Orders a child's first physical card, to the parent's mailing address. */
export const OrderPhysicalCardScreen = () => {
  const {childMemberId: childId} = useScreenParams('OrderPhysicalCard')
  const {t} = useTranslation('physicalCard')
  // Undefined when the selector finds no address. The order function is made anew on each render,
  // so it carries the latest id.
  const addressIdShipTo = useAppSelector(selectCurrentUsersMailingAddress)?.addressId

  return (
    <StepScreen
      svg="OrderPhysicalCard"
      title={t('orderPhysicalCardScreen.title')}
      paragraphs={[t('orderPhysicalCardScreen.main')]}
    >
      <MailedCardOrder
        title={t('orderPhysicalCardScreen.mailingAddress')}
        label={t('orderPhysicalCardScreen.confirmAndOrderCta')}
        order={(customer) => orderPhysicalCard({childId, addressIdShipTo, customer})}
        onDone={() => replace('ConfirmPhysicalCard')}
      />
    </StepScreen>
  )
}
