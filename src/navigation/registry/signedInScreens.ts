/*
 * Maps each member screen's name to a function that requires one module and returns one of its
 * exports. Importing the map therefore runs no screen's code: AppStack hands signedIn.MyZunto to
 * StackNavigator, which passes it on as getComponent, and the module is required when that
 * function is called. The check after the closing brace tests the shape of the entries but keeps
 * their exact names, so the type checker can reject a name that isn't here.
 */
import type {ScreenSource} from './ScreenSource'

/**
 * What members see, by name. In a browser all of it comes while people sign in, so nothing that is shown
 * before may take a screen from here. See signedOutScreens for how one is hooked up.
 */
export const signedIn = {
  // tabs
  ParentHomeScreen: () => require('@/screens/family/parent-home/ParentHomeScreen').ParentHomeScreen,
  // The path is written out in full because the bundler finds modules by reading literal strings;
  // one put together from the key would not be found. The name after the dot has to be an export
  // of that module. A misspelt one gives undefined, which the registry test catches by calling the
  // entry.
  ParentWalletScreen: () => require('@/screens/wallet/ParentWalletScreen').ParentWalletScreen,
  ParentSpendScreen: () => require('@/screens/transactions/ParentSpendScreen').ParentSpendScreen,
  // Modules are cached, so repeated calls give the same component. That matters: React takes a
  // different function for a different type and would mount the screen afresh, losing its state.
  // An entry should pick an export, not build a component.
  ParentEarnScreen: () => require('@/screens/earn/week/ParentEarnScreen').ParentEarnScreen,
  ParentPlay: () => require('@/screens/play/home/ParentPlay').ParentPlay,
  ChildHome: () => require('@/screens/family/child-home/ChildHome').ChildHome,
  // The registry test expects a function. A component wrapped in memo is an object and would fail
  // there.
  ChildWalletScreen: () => require('@/screens/cards/child-wallet/ChildWalletScreen').ChildWalletScreen,
  ChildEarn: () => require('@/screens/earn/week/ChildEarn').ChildEarn,
  ChildPlayScreen: () => require('@/screens/play/home/ChildPlayScreen').ChildPlayScreen,
  ParentPlayComingSoon: () => require('@/screens/play/home/PlayComingSoon').ParentPlayComingSoon,
  // Key and export differ here: this entry takes PlayComingSoon, from the same module that gives
  // the parent's variant above.
  ChildPlayComingSoon: () => require('@/screens/play/home/PlayComingSoon').PlayComingSoon,

  // over the tabs
  MyZunto: () => require('@/screens/settings/tutorials/MyZunto').MyZunto,
  // A key names a source, not a route. StackNavigator's screens are keyed by route and are given
  // their source separately, so the two names may differ.
  NotificationScreen: () => require('@/screens/notifications/NotificationScreen').NotificationScreen,
  ViewAllowance: () => require('@/screens/earn/allowance/ViewAllowance').ViewAllowance,
  SetAllowance: () => require('@/screens/earn/allowance/SetAllowance').SetAllowance,
  // The stack test expects the route of this name to offer no Back, no Close and no swipe.
  SetAllowanceAfterConfirm: () =>
    require('@/screens/earn/allowance/SetAllowanceAfterConfirm').SetAllowanceAfterConfirm,
  DeleteAllowanceConfirmation: () =>
    require('@/screens/earn/allowance/DeleteAllowanceConfirmation').DeleteAllowanceConfirmation,
  InviteAChild: () => require('@/screens/family/invitations/InviteAChild').InviteAChild,
  InvitationSent: () => require('@/screens/family/invitations/InvitationSent').InvitationSent,
  InvitationCancelled: () => require('@/screens/family/invitations/InvitationCancelled').InvitationCancelled,
  InvitationEdit: () => require('@/screens/family/invitations/InvitationEdit').InvitationEdit,
  InvitationCode: () => require('@/screens/family/invitations/InvitationCode').InvitationCode,
  TaskCreation: () => require('@/screens/earn/tasks/creation/TaskCreation').TaskCreation,
  TaskCreationAfterConfirm: () =>
    require('@/screens/earn/tasks/creation/TaskCreationAfterConfirm').TaskCreationAfterConfirm,
  TaskDetails: () => require('@/screens/earn/tasks/details/TaskDetails').TaskDetails,
  TaskDetailsAfterDeletion: () =>
    require('@/screens/earn/tasks/details/TaskDetailsAfterDeletion').TaskDetailsAfterDeletion,
  ReferAndEarnCash: () => require('@/screens/settings/referrals/ReferAndEarnCash').ReferAndEarnCash,
  ReferAFriendSeeDetails: () =>
    require('@/screens/settings/referrals/ReferAFriendSeeDetails').ReferAFriendSeeDetails,
  TriviaList: () => require('@/screens/play/list/TriviaList').TriviaList,
  TriviaScreen: () => require('@/screens/play/trivia/TriviaScreen').TriviaScreen,
  TriviaResultsScreen: () => require('@/screens/play/results/TriviaResultsScreen').TriviaResultsScreen,
  TriviaOverview: () => require('@/screens/play/overview/TriviaOverview').TriviaOverview,

  // settings
  SettingsScreen: () => require('@/screens/settings/hub/SettingsScreen').SettingsScreen,
  HelpScreen: () => require('@/screens/settings/hub/HelpScreen').HelpScreen,
  LegalScreen: () => require('@/screens/settings/hub/LegalScreen').LegalScreen,
  // Found relative to this folder, unlike the entries that start at the @ alias, so moving this
  // file would break it.
  VersionsAndUpdates: () => require('../versions/VersionsAndUpdates').VersionsAndUpdates,
  Security: () => require('@/screens/session/security/Security').Security,
  ChangePassword: () => require('@/screens/session/password/ChangePassword').ChangePassword,
  ProfileScreen: () => require('@/screens/settings/profile/ProfileScreen').ProfileScreen,
  NicknameEditScreen: () => require('@/screens/settings/profile/NicknameEditScreen').NicknameEditScreen,
  MailingAddressEditScreen: () =>
    require('@/screens/settings/profile/MailingAddressEditScreen').MailingAddressEditScreen,
  WithdrawFunds: () => require('@/screens/money/withdraw/WithdrawFunds').WithdrawFunds,
  // Opened over the settings, this one can't be swiped away, while ProfileScreen can; the stack
  // test checks both.
  SendMoneyToParent: () => require('@/screens/money/send-to-parent/SendMoneyToParent').SendMoneyToParent,
  SubscriptionScreen: () => require('@/screens/settings/subscription/SubscriptionScreen').SubscriptionScreen,
  ChildCardControls: () => require('@/screens/cards/child-controls/ChildCardControls').ChildCardControls,

  // money
  SendMoneyChildSelector: () =>
    require('@/screens/money/send-to-child/SendMoneyChildSelector').SendMoneyChildSelector,
  SendMoney: () => require('@/screens/money/send-to-child/SendMoney').SendMoney,
  SendMoneyConfirm: () => require('@/screens/money/send-to-child/SendMoneyConfirm').SendMoneyConfirm,
  // The stack test expects that this can't be swiped away, though SendMoneyConfirm can.
  SendMoneyAfterConfirm: () =>
    require('@/screens/money/send-to-child/SendMoneyAfterConfirm').SendMoneyAfterConfirm,
  PendingRequests: () => require('@/screens/funding/pending-request/PendingRequests').PendingRequests,
  AddFundsLandingScreen: () => require('@/screens/funding/hub/AddFundsLandingScreen').AddFundsLandingScreen,
  AddFundsInteracScreen: () =>
    require('@/screens/funding/interac/AddFundsInteracScreen').AddFundsInteracScreen,
  AddFundsInteracRecipientScreen: () =>
    require('@/screens/funding/interac/AddFundsInteracRecipientScreen').AddFundsInteracRecipientScreen,
  AddFundsInteracConfirmScreen: () =>
    require('@/screens/funding/interac/AddFundsInteracConfirmScreen').AddFundsInteracConfirmScreen,
  AddFundsInteracSuccessScreen: () =>
    require('@/screens/funding/interac/AddFundsInteracSuccessScreen').AddFundsInteracSuccessScreen,
  AddFundsInteracCancelScreen: () =>
    require('@/screens/funding/interac/AddFundsInteracCancelScreen').AddFundsInteracCancelScreen,
  AddFundsScreen: () => require('@/screens/funding/bank/AddFundsScreen').AddFundsScreen,
  AddFundsSuccessScreen: () => require('@/screens/funding/bank/AddFundsSuccessScreen').AddFundsSuccessScreen,

  // cards
  ManageCards: () => require('@/screens/cards/manager/ManageCards').ManageCards,
  OrderPhysicalCardScreen: () =>
    require('@/screens/cards/order/OrderPhysicalCardScreen').OrderPhysicalCardScreen,
  // Reached through two navigators: the stack test opens it as ManageCardsStack, then
  // OrderPhysicalCardNavigator, then ConfirmPhysicalCard.
  ConfirmPhysicalCard: () => require('@/screens/cards/order/ConfirmPhysicalCard').ConfirmPhysicalCard,
  ActivateCard: () => require('@/screens/cards/activation/ActivateCard').ActivateCard,
  ActivateCardConfirmation: () =>
    require('@/screens/cards/activation/ActivateCardConfirmation').ActivateCardConfirmation,
  RequestNewCard: () => require('@/screens/cards/new-card/RequestNewCard').RequestNewCard,
  // This and the next two entries share one module, so the first of them to be called runs the
  // code for all three. The path doesn't tell them apart; a wrong name after the dot could still
  // give a working screen, just not the one meant, and the registry test would pass.
  DigitalCardReplaceConfirmation: () =>
    require('@/screens/cards/new-card/confirmations').DigitalCardReplaceConfirmation,
  PhysicalCardDamageConfirmation: () =>
    require('@/screens/cards/new-card/confirmations').PhysicalCardDamageConfirmation,
  PhysicalCardLostOrStolenConfirmation: () =>
    require('@/screens/cards/new-card/confirmations').PhysicalCardLostOrStolenConfirmation,
  ReportTransactionsLockCards: () =>
    require('@/screens/cards/report/ReportTransactionsLockCards').ReportTransactionsLockCards,
  ReportTransactionsContactSupport: () =>
    require('@/screens/cards/report/ReportTransactionsContactSupport').ReportTransactionsContactSupport,
} satisfies Record<string, ScreenSource>
