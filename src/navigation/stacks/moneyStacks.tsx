import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {navigate} from '../navigation'
import {StackNavigator, type StackScreen} from './StackNavigator'
import {noBack, titled, withClose} from './titled'

export const SendMoneyNavigator = () => (
  <StackNavigator
    header={titled('Send Money')}
    screens={[
      {route: 'SendMoneyChildSelector', screen: 'SendMoneyChildSelector'},
      {route: 'SendMoney', screen: 'SendMoney'},
      {route: 'SendMoneyConfirm', screen: 'SendMoneyConfirm'},
      {route: 'SendMoneyAfterConfirm', screen: 'SendMoneyAfterConfirm', header: noBack, gesture: false},
    ]}
  />
)

export const PendingTransactionsNavigator = () => (
  <StackNavigator
    header={titled('Pending Request', withClose)}
    screens={[{route: 'PendingRequests', screen: 'PendingRequests'}]}
  />
)

/** The tabs stay as they were. */
const closesToTabs = {...withClose, titleSecondaryElementOnPress: () => navigate('AppTabNavigator')}

const interacScreens: StackScreen[] = [
  {route: 'AddFundsLanding', screen: 'AddFundsLandingScreen', header: {...noBack, ...closesToTabs}},
  {route: 'AddFundsInterac', screen: 'AddFundsInteracScreen', header: closesToTabs},
  {
    route: 'AddFundsInteracRecipient',
    screen: 'AddFundsInteracRecipientScreen',
    header: {headerTitle: 'Add New Recipient', ...withClose},
  },
  {route: 'AddFundsInteracConfirm', screen: 'AddFundsInteracConfirmScreen', header: closesToTabs},
  {route: 'AddFundsInteracSuccess', screen: 'AddFundsInteracSuccessScreen', header: noBack, gesture: false},
  {
    route: 'AddFundsInteracCancel',
    screen: 'AddFundsInteracCancelScreen',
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
        {route: 'AddFunds', screen: 'AddFundsScreen', header: 'own'},
        {route: 'AddFundsSuccess', screen: 'AddFundsSuccessScreen', gesture: false},
      ]}
    />
  )
}
