import type {InteracLoadRequest, InteracRecipient, NewLoadRequest} from '@/store/interac/types'
import type {HeaderParams} from './headerParams'

export const SETTINGS_SCREEN_STACK = 'SettingsStack'
export const SETTINGS_SCREEN = 'SettingScreen'
export const SETTINGS_HELP_SCREEN = 'HelpScreen'
export const SETTINGS_LEGAL_SCREEN = 'LegalScreen'
export const PROFILE_SCREEN = 'ProfileScreen'
export const SUBSCRIPTION_SCREEN = 'SubscriptionScreen'
export const TASK_DETAILS = 'TaskDetails'
export const TASK_DETAILS_AFTER_DELETION = 'TaskDetailsAfterDeletion'

type None = Record<never, never>
interface OfChild {
  childMemberId: string
}

/** What each screen reads from its route, besides the header's parameters. */
export interface ScreenParams {
  // signed out
  PreOnboarding: None
  Welcome: None
  ParentPreOnboarding: None
  SignUpAccountTypeSelection: None
  SignIn: {username?: string; overrideOnBlur?: boolean}
  ForgotPassword: None
  ResetPassword: {token: string}
  CreateParentAccount: None
  ConfirmParentActivation: {email: string}
  OTPErrorScreen: {errorType: 'OTP_UNKNOWN_ERROR' | 'OTP_OVER_RESEND_LIMIT'}
  ChildAcceptInvitationScreen: {memberId: string; email?: string; dateOfBirth?: string}
  SessionExpired: None
  ChildSignUp: None
  ChildSignUpWithInvite: None
  ChildSignUpNoInvite: None
  ChildSignUpInviteCode: None
  InitialIDVerificationScreen: {overrideOnBlur?: boolean}
  OnboardingPathScreen: {overrideOnBlur?: boolean}
  OnboardParentVQLAccount: {userKYCData?: object}
  IDVerificationScreen: {overrideOnBlur?: boolean}
  IDVFailedScreen: {hasMaxFailedAttempt: boolean}
  WaitlistSuccess: None

  // tabs
  ParentHome: None
  ParentWallet: None
  ParentSpend: None
  ParentEarn: None
  ParentPlay: None
  ChildHome: None
  ChildWallet: None
  ChildEarn: None
  ChildPlay: None

  // over the tabs
  MyZunto: None
  NotificationScreen: None
  ViewAllowance: OfChild
  SetAllowance: OfChild & {edit?: boolean}
  SetAllowanceAfterConfirm: OfChild & {edit?: boolean}
  DeleteAllowanceConfirmation: OfChild
  InviteAChild: None
  InvitationSent: OfChild
  InvitationCancelled: {name: string; email?: string}
  InvitationEdit: OfChild
  InvitationCode: OfChild
  TaskCreation: OfChild & {navigatedFromTab: 'Home' | 'Earn'}
  TaskCreationAfterConfirm: {repeatSchedule: string; navigatedFromTab: 'Home' | 'Earn'}
  TaskDetails: OfChild & {taskInstanceId?: string; taskPayoutId?: string}
  TaskDetailsAfterDeletion: OfChild & {taskTemplateId: string}
  ReferAndEarnCash: {variantType?: string}
  ReferAFriendSeeDetails: None
  TriviaList: OfChild & {categoryId: string}
  Trivia: OfChild & {triviaId: string; triviaTitle: string}
  TriviaResults: OfChild & {
    triviaId: string
    answeredQuestions: Record<string, string>
    isCompletingTrivia: boolean
  }
  TriviaOverview: OfChild & {triviaId: string}

  // settings
  SettingScreen: None
  HelpScreen: None
  LegalScreen: None
  VersionsAndUpdates: None
  Security: None
  ChangePassword: None
  ProfileScreen: None
  NicknameEdit: None
  /** `teach` tells afterwards what the address is for. */
  MailingAddressEdit: {teach?: boolean}
  WithdrawFunds: None
  SendMoneyToParent: None
  SubscriptionScreen: None
  ChildCardControls: None

  // money and cards
  SendMoneyChildSelector: None
  SendMoney: OfChild
  SendMoneyConfirm: OfChild & {amount: number}
  SendMoneyAfterConfirm: OfChild & {amount: number}
  PendingRequests: {interactRequestId: string}
  AddFundsLanding: None
  AddFundsInterac: {recipientId?: string; notificationType?: string}
  AddFundsInteracRecipient: None
  AddFundsInteracConfirm: {createInteracLoadRequestPayload: NewLoadRequest; fromTemplate?: boolean}
  AddFundsInteracSuccess: {requestId: string}
  AddFundsInteracCancel: {interacLoadRequest?: InteracLoadRequest; interacRecipient?: InteracRecipient}
  AddFunds: None
  AddFundsSuccess: None
  ManageCards: OfChild
  OrderPhysicalCard: OfChild
  ConfirmPhysicalCard: None
  ActivateCard: {cardId: string}
  ActivateCardConfirmation: None
  RequestNewCard: OfChild
  DigitalCardReplaceConfirmation: None
  PhysicalCardDamageConfirmation: None
  PhysicalCardLostOrStolenConfirmation: None
  LockAllCards: OfChild
  ContactSupport: None
}

/** The routes that hold a navigator, with the routes inside it. */
interface StackRoutes {
  PreOnboardingStack: 'PreOnboarding'
  OnboardingStack:
    | 'Welcome'
    | 'SignIn'
    | 'ParentPreOnboarding'
    | 'SignUpAccountTypeSelection'
    | 'ForgotPassword'
    | 'ResetPassword'
    | 'CreateParentAccount'
    | 'OTPErrorScreen'
    | 'ConfirmParentActivation'
    | 'ChildSignUpStackNavigator'
    | 'ParentSignUpStack'
    | 'ChildAcceptInvitationScreen'
    | 'SessionExpired'
  ChildSignUpStackNavigator:
    'ChildSignUp' | 'ChildSignUpWithInvite' | 'ChildSignUpNoInvite' | 'ChildSignUpInviteCode'
  ParentSignUpStack:
    | 'InitialIDVerificationScreen'
    | 'OnboardingPathScreen'
    | 'OnboardParentVQLAccount'
    | 'IDVerificationScreen'
    | 'IDVFailedScreen'
    | 'WaitlistSuccess'

  AppStack:
    | 'AppTabNavigator'
    | 'AddFundsStack'
    | 'SendMoneyStack'
    | 'PendingTransactionsStack'
    | 'InviteAChildStack'
    | 'TaskCreationStack'
    | 'TaskDetails'
    | 'SettingsStack'
    | 'AllowanceStack'
    | 'NotificationStack'
    | 'TriviaStack'
    | 'MyZunto'
    | 'ManageCardsStack'
    | 'ReferAFriendStack'
  AppTabNavigator:
    | 'ParentHomeStack'
    | 'ParentWalletStack'
    | 'ParentSpendStack'
    | 'ParentEarnStack'
    | 'ParentPlayStack'
    | 'ChildHomeStack'
    | 'ChildWalletStack'
    | 'ChildEarnStack'
    | 'ChildPlayStack'
  ParentHomeStack: 'ParentHome'
  ParentWalletStack: 'ParentWallet'
  ParentSpendStack: 'ParentSpend'
  ParentEarnStack: 'ParentEarn'
  ParentPlayStack: 'ParentPlay'
  ChildHomeStack: 'ChildHome'
  ChildWalletStack: 'ChildWallet'
  ChildEarnStack: 'ChildEarn'
  ChildPlayStack: 'ChildPlay'

  NotificationStack: 'NotificationScreen'
  AllowanceStack:
    'ViewAllowance' | 'SetAllowance' | 'SetAllowanceAfterConfirm' | 'DeleteAllowanceConfirmation'
  InviteAChildStack:
    'InviteAChild' | 'InvitationSent' | 'InvitationCancelled' | 'InvitationEdit' | 'InvitationCode'
  TaskCreationStack: 'TaskCreation' | 'TaskCreationAfterConfirm'
  SettingsStack:
    | 'SettingScreen'
    | 'HelpScreen'
    | 'LegalScreen'
    | 'VersionsAndUpdates'
    | 'Security'
    | 'ChangePassword'
    | 'ProfileScreen'
    | 'NicknameEdit'
    | 'MailingAddressEdit'
    | 'WithdrawFunds'
    | 'SendMoneyToParent'
    | 'SubscriptionScreen'
    | 'ChildCardControls'
  ReferAFriendStack: 'ReferAndEarnCash' | 'ReferAFriendSeeDetails'
  TriviaStack: 'TriviaList' | 'Trivia' | 'TriviaResults' | 'TriviaOverview'

  SendMoneyStack: 'SendMoneyChildSelector' | 'SendMoney' | 'SendMoneyConfirm' | 'SendMoneyAfterConfirm'
  PendingTransactionsStack: 'PendingRequests'
  AddFundsStack:
    | 'AddFundsLanding'
    | 'AddFundsInterac'
    | 'AddFundsInteracRecipient'
    | 'AddFundsInteracConfirm'
    | 'AddFundsInteracSuccess'
    | 'AddFundsInteracCancel'
    | 'AddFunds'
    | 'AddFundsSuccess'
  ManageCardsStack:
    | 'ManageCards'
    | 'OrderPhysicalCardNavigator'
    | 'ActivateCardStackNavigator'
    | 'RequestNewCardNavigator'
    | 'ReportTransactionsNavigator'
  OrderPhysicalCardNavigator: 'OrderPhysicalCard' | 'ConfirmPhysicalCard'
  ActivateCardStackNavigator: 'ActivateCard' | 'ActivateCardConfirmation'
  RequestNewCardNavigator:
    | 'RequestNewCard'
    | 'DigitalCardReplaceConfirmation'
    | 'PhysicalCardDamageConfirmation'
    | 'PhysicalCardLostOrStolenConfirmation'
  ReportTransactionsNavigator: 'LockAllCards' | 'ContactSupport'
}

export type ScreenRoute = keyof ScreenParams
type StackRoute = keyof StackRoutes
export type RouteName = ScreenRoute | StackRoute

/** A stack is opened at its first screen, or at a named one: `{screen: 'SendMoney', params: {...}}`. */
type OpenAt<Name extends RouteName> = Name extends RouteName ? {screen: Name; params?: ParamsOf<Name>} : never

/** What a caller passes when it opens a route. */
export type ParamsOf<Name extends RouteName> = Name extends ScreenRoute
  ? ScreenParams[Name] & HeaderParams
  : Name extends StackRoute
    ? OpenAt<StackRoutes[Name]>
    : never

export type RouteStep = {
  [Name in RouteName]: {name: Name; params?: ParamsOf<Name>}
}[RouteName]
