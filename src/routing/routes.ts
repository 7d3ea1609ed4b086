/*
 * Describes in one type which stack holds which screens and what each screen takes, and derives
 * from it what the navigation helpers accept. `Stacks` is the single source: `ScreenRoute` and
 * `ScreenParams` turn it round from stacks to screens, `ParamsOf` gives what a caller may pass for
 * a name, and `RouteStep` ties name and parameters together for resets. Apart from the name
 * constants all of it is gone at run time, so a name or parameter that comes from outside is not
 * checked here.
 */
import type {InteracLoadRequest, InteracRecipient, NewLoadRequest} from '@/store/interac/types'
import type {HeaderParams} from './headerParams'

/**
 * These values have to equal keys in `Stacks`. Nothing compares them here; a misspelt one shows
 * only where it is passed to something typed by route name.
 */
export const SETTINGS_SCREEN_STACK = 'SettingsStack'
export const SETTINGS_SCREEN = 'SettingScreen'
export const SETTINGS_HELP_SCREEN = 'HelpScreen'
export const SETTINGS_LEGAL_SCREEN = 'LegalScreen'
export const PROFILE_SCREEN = 'ProfileScreen'
export const SUBSCRIPTION_SCREEN = 'SubscriptionScreen'
export const TASK_DETAILS = 'TaskDetails'
export const TASK_DETAILS_AFTER_DELETION = 'TaskDetailsAfterDeletion'

/**
 * Adds no keys, so joined with `HeaderParams` it leaves just the header's parameters.
 * `Record<string, never>` would instead forbid those too.
 */
type None = Record<never, never>
/**
 * The id is required within the parameters, but the helpers take the parameters as a whole as
 * optional. So `navigate('SendMoney')` compiles, and the id is demanded only once an object is
 * passed.
 */
interface OfChild {
  childMemberId: string
}

/** A stack within another; its own screens stand under its name. */
type Stack = 'stack'

/**
 * Every stack with its screens, and what each screen reads from its route, besides the header's parameters. A
 * navigator that lacks one of them doesn't compile.
 */
interface Stacks {
  PreOnboardingStack: {PreOnboarding: None}
  OnboardingStack: {
    Welcome: None
    SignIn: {username?: string; overrideOnBlur?: boolean}
    ParentPreOnboarding: None
    SignUpAccountTypeSelection: None
    ForgotPassword: None
    ResetPassword: {token: string}
    CreateParentAccount: None
    OTPErrorScreen: {errorType: 'OTP_UNKNOWN_ERROR' | 'OTP_OVER_RESEND_LIMIT'}
    ConfirmParentActivation: {email: string}
    /**
     * An entry marked `Stack` has no parameters of its own. Its name must also be a key of
     * `Stacks`, or it drops out of `RouteName` and no caller can open it.
     */
    ChildSignUpStackNavigator: Stack
    ParentSignUpStack: Stack
    ChildAcceptInvitationScreen: {memberId: string; email?: string; dateOfBirth?: string}
    SessionExpired: None
  }
  ChildSignUpStackNavigator: {
    ChildSignUp: None
    ChildSignUpWithInvite: None
    ChildSignUpNoInvite: None
    ChildSignUpInviteCode: None
  }
  ParentSignUpStack: {
    InitialIDVerificationScreen: {overrideOnBlur?: boolean}
    OnboardingPathScreen: {overrideOnBlur?: boolean}
    OnboardParentVQLAccount: {userKYCData?: object}
    IDVerificationScreen: {overrideOnBlur?: boolean}
    IDVFailedScreen: {hasMaxFailedAttempt: boolean}
    WaitlistSuccess: None
  }
  AppStack: {
    /**
     * MyZunto is the one plain screen in this stack, so it is the only name that AppStack adds to
     * `ScreenRoute`.
     */
    AppTabNavigator: Stack
    AddFundsStack: Stack
    SendMoneyStack: Stack
    PendingTransactionsStack: Stack
    InviteAChildStack: Stack
    TaskCreationStack: Stack
    TaskDetails: Stack
    SettingsStack: Stack
    AllowanceStack: Stack
    NotificationStack: Stack
    TriviaStack: Stack
    MyZunto: None
    ManageCardsStack: Stack
    ReferAFriendStack: Stack
  }
  /**
   * Tabs for parents and for children share one entry, so the types don't tell which of them a
   * given member has. Each tab is a stack with a single screen.
   */
  AppTabNavigator: {
    ParentHomeStack: Stack
    ParentWalletStack: Stack
    ParentSpendStack: Stack
    ParentEarnStack: Stack
    ParentPlayStack: Stack
    ChildHomeStack: Stack
    ChildWalletStack: Stack
    ChildEarnStack: Stack
    ChildPlayStack: Stack
  }
  ParentHomeStack: {ParentHome: None}
  ParentWalletStack: {ParentWallet: None}
  ParentSpendStack: {ParentSpend: None}
  ParentEarnStack: {ParentEarn: None}
  ParentPlayStack: {ParentPlay: None}
  ChildHomeStack: {ChildHome: None}
  ChildWalletStack: {ChildWallet: None}
  ChildEarnStack: {ChildEarn: None}
  ChildPlayStack: {ChildPlay: None}
  NotificationStack: {NotificationScreen: None}
  AllowanceStack: {
    ViewAllowance: OfChild
    SetAllowance: OfChild & {edit?: boolean}
    SetAllowanceAfterConfirm: OfChild & {edit?: boolean}
    DeleteAllowanceConfirmation: OfChild
  }
  InviteAChildStack: {
    InviteAChild: None
    InvitationSent: OfChild
    InvitationCancelled: {name: string; email?: string}
    InvitationEdit: OfChild
    InvitationCode: OfChild
  }
  TaskCreationStack: {
    /**
     * 'Home' and 'Earn' are not route names, so this value can't be handed to `navigate` as it is.
     */
    TaskCreation: OfChild & {navigatedFromTab: 'Home' | 'Earn'}
    TaskCreationAfterConfirm: {repeatSchedule: string; navigatedFromTab: 'Home' | 'Earn'}
  }
  /** Callers name the stack alone, so its parameters are those of the first screen. */
  TaskDetails: {
    /**
     * The name is both a stack and a screen. `ParamsOf` asks about screens first, so
     * `navigate('TaskDetails', {childMemberId})` is accepted and the form with `screen` is not.
     */
    TaskDetails: OfChild & {taskInstanceId?: string; taskPayoutId?: string}
    TaskDetailsAfterDeletion: OfChild & {taskTemplateId: string}
  }
  SettingsStack: {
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
  }
  ReferAFriendStack: {
    ReferAndEarnCash: {variantType?: string}
    ReferAFriendSeeDetails: None
  }
  TriviaStack: {
    TriviaList: OfChild & {categoryId: string}
    Trivia: OfChild & {triviaId: string; triviaTitle: string}
    TriviaResults: OfChild & {
      triviaId: string
      answeredQuestions: Record<string, string>
      isCompletingTrivia: boolean
    }
    TriviaOverview: OfChild & {triviaId: string}
  }
  SendMoneyStack: {
    SendMoneyChildSelector: None
    SendMoney: OfChild
    SendMoneyConfirm: OfChild & {amount: number}
    SendMoneyAfterConfirm: OfChild & {amount: number}
  }
  PendingTransactionsStack: {
    PendingRequests: {interactRequestId: string}
  }
  AddFundsStack: {
    AddFundsLanding: None
    AddFundsInterac: {recipientId?: string; notificationType?: string}
    AddFundsInteracRecipient: None
    /**
     * The whole request travels in the route, not an id, so the screen gets it as it was when it
     * was opened.
     */
    AddFundsInteracConfirm: {createInteracLoadRequestPayload: NewLoadRequest; fromTemplate?: boolean}
    AddFundsInteracSuccess: {requestId: string}
    AddFundsInteracCancel: {interacLoadRequest?: InteracLoadRequest; interacRecipient?: InteracRecipient}
    AddFunds: None
    AddFundsSuccess: None
  }
  /**
   * One screen beside four stacks, which adds a level to the call: `navigate('ManageCardsStack',
   * {screen: 'OrderPhysicalCardNavigator', params: {screen: 'OrderPhysicalCard', params:
   * {childMemberId}}})`.
   */
  ManageCardsStack: {
    ManageCards: OfChild
    OrderPhysicalCardNavigator: Stack
    ActivateCardStackNavigator: Stack
    RequestNewCardNavigator: Stack
    ReportTransactionsNavigator: Stack
  }
  OrderPhysicalCardNavigator: {
    OrderPhysicalCard: OfChild
    ConfirmPhysicalCard: None
  }
  ActivateCardStackNavigator: {
    ActivateCard: {cardId: string}
    ActivateCardConfirmation: None
  }
  RequestNewCardNavigator: {
    RequestNewCard: OfChild
    DigitalCardReplaceConfirmation: None
    PhysicalCardDamageConfirmation: None
    PhysicalCardLostOrStolenConfirmation: None
  }
  ReportTransactionsNavigator: {
    LockAllCards: OfChild
    ContactSupport: None
  }
}

export type StackRoute = keyof Stacks
export type RouteIn<Name extends StackRoute> = keyof Stacks[Name] & string

/**
 * The inner type maps each route to its own name, or to `never` if it is marked as a stack;
 * indexing it then collects the names into a union, where `never` vanishes. AllowanceStack thus
 * yields its four screens, and AppTabNavigator yields none.
 */
export type ScreenRoute = {
  [Name in StackRoute]: {
    [Route in RouteIn<Name>]: Stacks[Name][Route] extends Stack ? never : Route
  }[RouteIn<Name>]
}[StackRoute]

/**
 * Looks for each screen in every stack; a stack without it contributes `never`, so SendMoney ends
 * up with `OfChild` alone. If two stacks held a screen of the same name, its parameters would
 * become the union of both, so names should stay unique unless that is wanted.
 */
export type ScreenParams = {
  [Route in ScreenRoute]: {
    [Name in StackRoute]: Route extends RouteIn<Name> ? Exclude<Stacks[Name][Route], Stack> : never
  }[StackRoute]
}

export type RouteName = ScreenRoute | StackRoute

/** A stack is opened at its first screen, or at a named one: `{screen: 'SendMoney', params: {...}}`. */
type OpenAt<Name> = Name extends RouteName ? {screen: Name; params?: ParamsOf<Name>} : never

/** What a caller passes when it opens a route. */
export type ParamsOf<Name extends RouteName> = Name extends ScreenRoute
  ? ScreenParams[Name] & HeaderParams
  : Name extends StackRoute
    ? OpenAt<RouteIn<Name>>
    : never

/**
 * Built name by name, so that each name admits only its own parameters. A single object type over
 * all names would let SetAllowance be paired with the parameters of Trivia.
 */
export type RouteStep = {
  [Name in RouteName]: {name: Name; params?: ParamsOf<Name>}
}[RouteName]
