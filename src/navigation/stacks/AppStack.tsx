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
  <StackNavigator<'AppStack'>
    screens={{
      AppTabNavigator: {stack: AppTabNavigator},
      AddFundsStack: {stack: AddFundsStackNavigator},
      SendMoneyStack: {stack: SendMoneyNavigator},
      PendingTransactionsStack: {stack: PendingTransactionsNavigator},
      InviteAChildStack: {stack: InviteAChildNavigator, gesture: false},
      TaskCreationStack: {stack: TaskCreationNavigator, gesture: false},
      [TASK_DETAILS]: {stack: TaskDetailsStackNavigator, gesture: false},
      [SETTINGS_SCREEN_STACK]: {stack: SettingsStackNavigator},
      AllowanceStack: {stack: AllowanceNavigator, gesture: false},
      NotificationStack: {stack: NotificationStackNavigator},
      TriviaStack: {stack: TriviaStackNavigator, gesture: false},
      MyZunto: {
        screen: signedIn.MyZunto,
        header: titled('My Zunto', {showTitleSecondaryElement: false}),
      },
      ManageCardsStack: {stack: ManageCardsNavigator, gesture: false},
      ReferAFriendStack: {stack: ReferAFriendNavigator},
    }}
  />
)
