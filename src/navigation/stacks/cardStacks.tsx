import {useTranslation} from '@/core/hooks/useTranslation'
import {StackNavigator} from './StackNavigator'
import {noBack, titled, withClose} from './titled'

const OrderPhysicalCardNavigator = () => (
  <StackNavigator
    header={titled('Order Physical Card', noBack)}
    screens={[
      {route: 'OrderPhysicalCard', screen: 'OrderPhysicalCardScreen', header: withClose},
      {route: 'ConfirmPhysicalCard', screen: 'ConfirmPhysicalCard'},
    ]}
  />
)

const ActivateCardStackNavigator = () => {
  const {t} = useTranslation('manageCards')
  return (
    <StackNavigator
      header={titled(t('activateCard.headerTitle'))}
      screens={[
        {route: 'ActivateCard', screen: 'ActivateCard'},
        {route: 'ActivateCardConfirmation', screen: 'ActivateCardConfirmation'},
      ]}
    />
  )
}

const RequestNewCardNavigator = () => (
  <StackNavigator
    header={titled('Request a New Card', noBack)}
    screens={[
      {route: 'RequestNewCard', screen: 'RequestNewCard'},
      {route: 'DigitalCardReplaceConfirmation', screen: 'DigitalCardReplaceConfirmation'},
      {route: 'PhysicalCardDamageConfirmation', screen: 'PhysicalCardDamageConfirmation'},
      {route: 'PhysicalCardLostOrStolenConfirmation', screen: 'PhysicalCardLostOrStolenConfirmation'},
    ]}
  />
)

const ReportTransactionsNavigator = () => (
  <StackNavigator
    header={titled('Report Transactions')}
    screens={[
      {route: 'LockAllCards', screen: 'ReportTransactionsLockCards'},
      {route: 'ContactSupport', screen: 'ReportTransactionsContactSupport', header: noBack},
    ]}
  />
)

export const ManageCardsNavigator = () => (
  <StackNavigator
    screens={[
      {route: 'ManageCards', screen: 'ManageCards', header: titled('Card Manager')},
      {route: 'OrderPhysicalCardNavigator', stack: OrderPhysicalCardNavigator},
      {route: 'ActivateCardStackNavigator', stack: ActivateCardStackNavigator},
      {route: 'RequestNewCardNavigator', stack: RequestNewCardNavigator},
      {route: 'ReportTransactionsNavigator', stack: ReportTransactionsNavigator},
    ]}
  />
)
