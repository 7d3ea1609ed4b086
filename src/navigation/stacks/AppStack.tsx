import {signedIn} from '../registry/signedInScreens'
import {AppTabNavigator} from '../tabs/AppTabNavigator'
import {SETTINGS_SCREEN_STACK, TASK_DETAILS} from '@/routing/routes'
import {ManageCardsNavigator} from './cardStacks'
import {
  AllowanceNavigator,
  InviteAChildNavigator,
  TaskCreationNavigator,
  TaskDetailsStackNavigator,
} from './familyStacks'
import {AddFundsStackNavigator, PendingTransactionsNavigator, SendMoneyNavigator} from './moneyStacks'
import {NotificationStackNavigator} from './notificationStack'
import {ReferAFriendNavigator, SettingsStackNavigator} from './settingsStacks'
import {StackNavigator} from './StackNavigator'
import {titled} from './titled'
import {TriviaStackNavigator} from './triviaStack'

/** What a signed-in member sees: the tabs, and one route for each task that opens over them. */
export const AppStack = () => (
  <StackNavigator
    screens={[
      {route: 'AppTabNavigator', stack: AppTabNavigator},
      {route: 'AddFundsStack', stack: AddFundsStackNavigator},
      {route: 'SendMoneyStack', stack: SendMoneyNavigator},
      {route: 'PendingTransactionsStack', stack: PendingTransactionsNavigator},
      {route: 'InviteAChildStack', stack: InviteAChildNavigator, gesture: false},
      {route: 'TaskCreationStack', stack: TaskCreationNavigator, gesture: false},
      {route: TASK_DETAILS, stack: TaskDetailsStackNavigator, gesture: false},
      {route: SETTINGS_SCREEN_STACK, stack: SettingsStackNavigator},
      {route: 'AllowanceStack', stack: AllowanceNavigator, gesture: false},
      {route: 'NotificationStack', stack: NotificationStackNavigator},
      {route: 'TriviaStack', stack: TriviaStackNavigator, gesture: false},
      {
        route: 'MyZunto',
        screen: signedIn.MyZunto,
        header: titled('My Zunto', {showTitleSecondaryElement: false}),
      },
      {route: 'ManageCardsStack', stack: ManageCardsNavigator, gesture: false},
      {route: 'ReferAFriendStack', stack: ReferAFriendNavigator},
    ]}
  />
)
