/*
 * Builds the stack for managing cards: the ManageCards screen and four nested stacks for ordering,
 * activating, replacing and reporting. Each nested stack is a component that ManageCardsNavigator
 * registers under stack, so it brings its own screens and header, while single screens come from
 * signedIn under screen. Headers are plain objects from titled, and inside a nested stack a screen
 * names one only where it departs from its stack.
 */
import {useTranslation} from '@/core/hooks/useTranslation'
import {signedIn} from '../registry/signedInScreens'
import {StackNavigator} from './StackNavigator'
import {noBack, titled, withClose} from './titled'

const OrderPhysicalCardNavigator = () => (
  <StackNavigator<'OrderPhysicalCardNavigator'>
    header={titled('Order Physical Card', noBack)}
    screens={{
      OrderPhysicalCard: {screen: signedIn.OrderPhysicalCardScreen, header: withClose},
      ConfirmPhysicalCard: {screen: signedIn.ConfirmPhysicalCard},
    }}
  />
)

/**
 * Needs a block body, since the title is looked up by a hook, which must run inside the component.
 */
const ActivateCardStackNavigator = () => {
  const {t} = useTranslation('manageCards')
  return (
    <StackNavigator<'ActivateCardStackNavigator'>
      header={titled(t('activateCard.headerTitle'))}
      screens={{
        ActivateCard: {screen: signedIn.ActivateCard},
        ActivateCardConfirmation: {screen: signedIn.ActivateCardConfirmation},
      }}
    />
  )
}

const RequestNewCardNavigator = () => (
  <StackNavigator<'RequestNewCardNavigator'>
    header={titled('Request a New Card', noBack)}
    screens={{
      RequestNewCard: {screen: signedIn.RequestNewCard},
      DigitalCardReplaceConfirmation: {screen: signedIn.DigitalCardReplaceConfirmation},
      PhysicalCardDamageConfirmation: {screen: signedIn.PhysicalCardDamageConfirmation},
      PhysicalCardLostOrStolenConfirmation: {
        screen: signedIn.PhysicalCardLostOrStolenConfirmation,
      },
    }}
  />
)

/**
 * Only ContactSupport gets noBack; for LockAllCards, titled('Report Transactions') leaves
 * showTitlePrimaryElement unset.
 */
const ReportTransactionsNavigator = () => (
  <StackNavigator<'ReportTransactionsNavigator'>
    header={titled('Report Transactions')}
    screens={{
      LockAllCards: {screen: signedIn.ReportTransactionsLockCards},
      ContactSupport: {screen: signedIn.ReportTransactionsContactSupport, header: noBack},
    }}
  />
)

/**
 * No header is set for the whole stack, as the nested stacks carry theirs; ManageCards therefore
 * has to bring its own.
 */
export const ManageCardsNavigator = () => (
  <StackNavigator<'ManageCardsStack'>
    screens={{
      ManageCards: {screen: signedIn.ManageCards, header: titled('Card Manager')},
      OrderPhysicalCardNavigator: {stack: OrderPhysicalCardNavigator},
      ActivateCardStackNavigator: {stack: ActivateCardStackNavigator},
      RequestNewCardNavigator: {stack: RequestNewCardNavigator},
      ReportTransactionsNavigator: {stack: ReportTransactionsNavigator},
    }}
  />
)
