/*
 * Holds the stacks for sending money, pending requests and adding funds. The first two are fixed
 * maps of screens, whereas AddFundsStackNavigator reads a feature flag as it renders and derives
 * both its screens and its first screen from it. Several of its screens share closesToTabs, which
 * gives the close element a handler that navigates to the tabs.
 */
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {navigate} from '@/routing/navigation'
import {signedIn} from '../registry/signedInScreens'
import {StackNavigator} from './StackNavigator'
import {noBack, titled, withClose} from './titled'

/**
 * SendMoneyAfterConfirm alone gives up both the back element and the gesture, so that the step
 * just confirmed is not a press or a swipe away.
 */
export const SendMoneyNavigator = () => (
  <StackNavigator<'SendMoneyStack'>
    header={titled('Send Money')}
    screens={{
      SendMoneyChildSelector: {screen: signedIn.SendMoneyChildSelector},
      SendMoney: {screen: signedIn.SendMoney},
      SendMoneyConfirm: {screen: signedIn.SendMoneyConfirm},
      SendMoneyAfterConfirm: {
        screen: signedIn.SendMoneyAfterConfirm,
        header: noBack,
        gesture: false,
      },
    }}
  />
)

export const PendingTransactionsNavigator = () => (
  <StackNavigator<'PendingTransactionsStack'>
    header={titled('Pending Request', withClose)}
    screens={{PendingRequests: {screen: signedIn.PendingRequests}}}
  />
)

/** The tabs stay as they were. */
const closesToTabs = {...withClose, titleSecondaryElementOnPress: () => navigate('AppTabNavigator')}

/**
 * first and screens have to agree on the flag. With it off, the six Interac entries are false and
 * first is 'AddFunds'; with it on, those six join AddFunds and AddFundsSuccess, and first is
 * 'AddFundsLanding'. Naming the landing screen while its entry is false would point at a route
 * without a screen.
 */
export const AddFundsStackNavigator = () => {
  const hasInterac = useFeatureFlag('INTERAC_FEATURE')
  return (
    <StackNavigator<'AddFundsStack'>
      first={hasInterac ? 'AddFundsLanding' : 'AddFunds'}
      header={titled('Add Funds')}
      screens={{
        AddFundsLanding: hasInterac && {
          screen: signedIn.AddFundsLandingScreen,
          header: {...noBack, ...closesToTabs},
        },
        AddFundsInterac: hasInterac && {screen: signedIn.AddFundsInteracScreen, header: closesToTabs},
        AddFundsInteracRecipient: hasInterac && {
          screen: signedIn.AddFundsInteracRecipientScreen,
          header: {headerTitle: 'Add New Recipient', ...withClose},
        },
        AddFundsInteracConfirm: hasInterac && {
          screen: signedIn.AddFundsInteracConfirmScreen,
          header: closesToTabs,
        },
        AddFundsInteracSuccess: hasInterac && {
          screen: signedIn.AddFundsInteracSuccessScreen,
          header: noBack,
          gesture: false,
        },
        AddFundsInteracCancel: hasInterac && {
          screen: signedIn.AddFundsInteracCancelScreen,
          header: {headerTitle: 'Cancel Request', ...noBack},
          gesture: false,
        },
        AddFunds: {screen: signedIn.AddFundsScreen, header: 'own'},
        AddFundsSuccess: {screen: signedIn.AddFundsSuccessScreen, gesture: false},
      }}
    />
  )
}
