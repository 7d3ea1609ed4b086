import {useTranslation} from '@/core/hooks/useTranslation'
import {signedIn} from '../registry/signedInScreens'
import {StackNavigator} from './StackNavigator'
import {noBack, titled, withClose} from './titled'

const OrderPhysicalCardNavigator = () => (
  <StackNavigator
    header={titled('Order Physical Card', noBack)}
    screens={[
      {route: 'OrderPhysicalCard', screen: signedIn.OrderPhysicalCardScreen, header: withClose},
      {route: 'ConfirmPhysicalCard', screen: signedIn.ConfirmPhysicalCard},
    ]}
  />
)

const ActivateCardStackNavigator = () => {
  const {t} = useTranslation('manageCards')
  return (
    <StackNavigator
      header={titled(t('activateCard.headerTitle'))}
      screens={[
        {route: 'ActivateCard', screen: signedIn.ActivateCard},
        {route: 'ActivateCardConfirmation', screen: signedIn.ActivateCardConfirmation},
      ]}
    />
  )
}

const RequestNewCardNavigator = () => (
  <StackNavigator
    header={titled('Request a New Card', noBack)}
    screens={[
      {route: 'RequestNewCard', screen: signedIn.RequestNewCard},
      {route: 'DigitalCardReplaceConfirmation', screen: signedIn.DigitalCardReplaceConfirmation},
      {route: 'PhysicalCardDamageConfirmation', screen: signedIn.PhysicalCardDamageConfirmation},
      {
        route: 'PhysicalCardLostOrStolenConfirmation',
        screen: signedIn.PhysicalCardLostOrStolenConfirmation,
      },
    ]}
  />
)

const ReportTransactionsNavigator = () => (
  <StackNavigator
    header={titled('Report Transactions')}
    screens={[
      {route: 'LockAllCards', screen: signedIn.ReportTransactionsLockCards},
      {route: 'ContactSupport', screen: signedIn.ReportTransactionsContactSupport, header: noBack},
    ]}
  />
)

export const ManageCardsNavigator = () => (
  <StackNavigator
    screens={[
      {route: 'ManageCards', screen: signedIn.ManageCards, header: titled('Card Manager')},
      {route: 'OrderPhysicalCardNavigator', stack: OrderPhysicalCardNavigator},
      {route: 'ActivateCardStackNavigator', stack: ActivateCardStackNavigator},
      {route: 'RequestNewCardNavigator', stack: RequestNewCardNavigator},
      {route: 'ReportTransactionsNavigator', stack: ReportTransactionsNavigator},
    ]}
  />
)
