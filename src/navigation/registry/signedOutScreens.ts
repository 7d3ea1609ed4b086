/*
 * Pairs each name with a function that requires one module and returns one export, so calling an
 * entry is what starts that screen's code. Nothing here refers to the members' half, which a
 * browser gets apart. ScreenRegistry joins the halves with signedIn spread last: a name used in
 * both would give the member's screen there, so the names must differ across the two.
 */
import type {ScreenSource} from './ScreenSource'

/**
 * What people see before they are members, by name. A screen that is built is hooked up by its line, and
 * starts when it is first shown:
 *   SignIn: () => require('@/screens/session/sign-in/SignIn').SignIn,
 */
export const signedOut = {
  PreOnboardingScreen: () => require('@/screens/onboarding/welcome/PreOnboardingScreen').PreOnboardingScreen,
  Welcome: () => require('@/screens/onboarding/welcome/Welcome').Welcome,
  ParentPreOnboarding: () => require('@/screens/onboarding/welcome/ParentPreOnboarding').ParentPreOnboarding,
  SignUpAccountTypeSelection: () =>
    require('@/screens/onboarding/welcome/SignUpAccountTypeSelection').SignUpAccountTypeSelection,
  SignInScreen: () => require('@/screens/session/sign-in/SignInScreen').SignInScreen,
  // Not the entry above under a second name: SignInScreen and SignIn come from two modules. Mixing
  // them up still gives a function, so the registry test would not notice.
  SignIn: () => require('@/screens/session/sign-in/SignIn').SignIn,
  ForgotPassword: () => require('@/screens/session/password/ForgotPassword').ForgotPassword,
  ResetPassword: () => require('@/screens/session/password/ResetPassword').ResetPassword,
  CreateParentAccount: () =>
    require('@/screens/onboarding/older-sign-up/CreateParentAccount').CreateParentAccount,
  // Both sign-ups export CreateParentAccount, and only the folder tells them apart. The keys have
  // to differ, because an object keeps one value for each name.
  NewerCreateParentAccount: () =>
    require('@/screens/onboarding/newer-sign-up/CreateParentAccount').CreateParentAccount,
  ConfirmParentActivation: () =>
    require('@/screens/onboarding/sign-up/ConfirmParentActivation').ConfirmParentActivation,
  OTPErrorScreen: () => require('@/screens/session/passcode/OTPErrorScreen').OTPErrorScreen,
  AcceptChildInvite: () => require('@/screens/onboarding/child/accept/AcceptChildInvite').AcceptChildInvite,
  SessionExpired: () => require('@/screens/session/expiry/SessionExpired').SessionExpired,
  ChildSignUp: () => require('@/screens/onboarding/child/ChildSignUp').ChildSignUp,
  ChildSignUpWithInvite: () =>
    require('@/screens/onboarding/child/ChildSignUpWithInvite').ChildSignUpWithInvite,
  ChildSignUpNoInvite: () => require('@/screens/onboarding/child/ChildSignUpNoInvite').ChildSignUpNoInvite,
  ChildSignUpInviteCode: () =>
    require('@/screens/onboarding/child/ChildSignUpInviteCode').ChildSignUpInviteCode,
  InitialIDVerificationScreen: () =>
    require('@/screens/onboarding/identity/path/InitialIDVerificationScreen').InitialIDVerificationScreen,
  OnboardingPathScreen: () =>
    require('@/screens/onboarding/identity/path/OnboardingPathScreen').OnboardingPathScreen,
  OnboardParentVQLAccount: () =>
    require('@/screens/onboarding/identity/bank/OnboardParentVQLAccount').OnboardParentVQLAccount,
  IDVerificationScreen: () =>
    require('@/screens/onboarding/identity/document/IDVerificationScreen').IDVerificationScreen,
  IDVFailedScreen: () => require('@/screens/onboarding/identity/document/IDVFailedScreen').IDVFailedScreen,
  WaitlistSuccess: () => require('@/screens/onboarding/identity/path/WaitlistSuccess').WaitlistSuccess,
} satisfies Record<string, ScreenSource>
