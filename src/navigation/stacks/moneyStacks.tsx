import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {navigate} from '@/routing/navigation'
import {signedIn} from '../registry/signedInScreens'
import {StackNavigator, type StackScreen} from './StackNavigator'
import {noBack, titled, withClose} from './titled'

export const SendMoneyNavigator = () => (
  <StackNavigator
    header={titled('Send Money')}
    screens={[
      {route: 'SendMoneyChildSelector', screen: signedIn.SendMoneyChildSelector},
      {route: 'SendMoney', screen: signedIn.SendMoney},
      {route: 'SendMoneyConfirm', screen: signedIn.SendMoneyConfirm},
      {
        route: 'SendMoneyAfterConfirm',
        screen: signedIn.SendMoneyAfterConfirm,
        header: noBack,
        gesture: false,
      },
    ]}
  />
)

export const PendingTransactionsNavigator = () => (
  <StackNavigator
    header={titled('Pending Request', withClose)}
    screens={[{route: 'PendingRequests', screen: signedIn.PendingRequests}]}
  />
)

/** The tabs stay as they were. */
const closesToTabs = {...withClose, titleSecondaryElementOnPress: () => navigate('AppTabNavigator')}

const interacScreens: StackScreen[] = [
  {
    route: 'AddFundsLanding',
    screen: signedIn.AddFundsLandingScreen,
    header: {...noBack, ...closesToTabs},
  },
  {route: 'AddFundsInterac', screen: signedIn.AddFundsInteracScreen, header: closesToTabs},
  {
    route: 'AddFundsInteracRecipient',
    screen: signedIn.AddFundsInteracRecipientScreen,
    header: {headerTitle: 'Add New Recipient', ...withClose},
  },
  {
    route: 'AddFundsInteracConfirm',
    screen: signedIn.AddFundsInteracConfirmScreen,
    header: closesToTabs,
  },
  {
    route: 'AddFundsInteracSuccess',
    screen: signedIn.AddFundsInteracSuccessScreen,
    header: noBack,
    gesture: false,
  },
  {
    route: 'AddFundsInteracCancel',
    screen: signedIn.AddFundsInteracCancelScreen,
    header: {headerTitle: 'Cancel Request', ...noBack},
    gesture: false,
  },
]

export const AddFundsStackNavigator = () => {
  const hasInterac = useFeatureFlag('INTERAC_FEATURE')
  return (
    <StackNavigator
      first={hasInterac ? 'AddFundsLanding' : 'AddFunds'}
      header={titled('Add Funds')}
      screens={[
        ...(hasInterac ? interacScreens : []),
        {route: 'AddFunds', screen: signedIn.AddFundsScreen, header: 'own'},
        {route: 'AddFundsSuccess', screen: signedIn.AddFundsSuccessScreen, gesture: false},
      ]}
    />
  )
}
