/*
 * Defines the stacks that people see before the app proper: a one-page welcome and two generations
 * of onboarding. Both generations use the route names of OnboardingStack and spread sharedScreens,
 * which nests the child and parent sign-up stacks, so a change there reaches both. Each exported
 * stack calls useBranchDeepLinking as it renders; the nested sign-up stacks do not, being mounted
 * inside a stack that has already called it.
 */
import {useContext} from 'react'
import {useIDVExit} from '@/screens/session/sign-out/useLogout'
import {useBranchDeepLinking} from '@/routing/links/useBranchDeepLinking'
import {navigate} from '@/routing/navigation'
import {signedOut} from '../registry/signedOutScreens'
import {NewerAppSwitchContext} from '@/routing/AppSwitchContext'
import {StackNavigator, type StackScreens} from './StackNavigator'
import {noBack, withClose} from './titled'

/**
 * These headers are put together by spreading and not by titled, so this is what asks for the
 * title row.
 */
const titleRow = {showHeaderTitleContent: true}

const ChildSignUpStackNavigator = () => (
  <StackNavigator<'ChildSignUpStackNavigator'>
    background="grey"
    header={{
      ...titleRow,
      ...withClose,
      headerTitle: 'Sign Up',
      // Wrapped in a function so that it navigates on the press, not while the header is built.
      titleSecondaryElementOnPress: () => navigate('SignIn'),
    }}
    screens={{
      ChildSignUp: {screen: signedOut.ChildSignUp, header: noBack},
      ChildSignUpWithInvite: {screen: signedOut.ChildSignUpWithInvite},
      ChildSignUpNoInvite: {screen: signedOut.ChildSignUpNoInvite},
      ChildSignUpInviteCode: {
        screen: signedOut.ChildSignUpInviteCode,
        header: {headerTitle: 'Invitation Code'},
      },
    }}
  />
)

const ParentSignUpStack = () => {
  const {logoutAndExit} = useIDVExit()
  // Close settings for the steps at which leaving also means logging out.
  // InitialIDVerificationScreen spreads noBack after them, which removes the back element but
  // keeps the close element and its logout. IDVFailedScreen and WaitlistSuccess are built from
  // titleRow, so this handler does not reach them.
  const leaving = {...titleRow, ...withClose, titleSecondaryElementOnPress: () => void logoutAndExit()}
  return (
    <StackNavigator<'ParentSignUpStack'>
      background="grey"
      screens={{
        InitialIDVerificationScreen: {
          screen: signedOut.InitialIDVerificationScreen,
          header: {...leaving, ...noBack, headerTitle: 'Account Created'},
        },
        OnboardingPathScreen: {
          screen: signedOut.OnboardingPathScreen,
          header: {...leaving, headerTitle: 'ID Verification'},
        },
        OnboardParentVQLAccount: {screen: signedOut.OnboardParentVQLAccount},
        IDVerificationScreen: {screen: signedOut.IDVerificationScreen},
        IDVFailedScreen: {
          screen: signedOut.IDVFailedScreen,
          header: {...titleRow, ...noBack, headerTitle: 'ID Verification'},
        },
        WaitlistSuccess: {
          screen: signedOut.WaitlistSuccess,
          header: {...titleRow, ...withClose},
        },
      }}
    />
  )
}

/** The older welcome: one page, shown until the first launch has been passed. */
export const PreOnboardingStack = () => {
  useBranchDeepLinking()
  return (
    <StackNavigator<'PreOnboardingStack'>
      background="lightGrey"
      screens={{PreOnboarding: {screen: signedOut.PreOnboardingScreen, bare: true}}}
    />
  )
}

/** On white, nobody would see the edges of their cards. */
const behindCards = 'grey'

/** Of both sign-ups. */
const sharedScreens = {
  ForgotPassword: {
    screen: signedOut.ForgotPassword,
    header: titleRow,
    background: behindCards,
  },
  ResetPassword: {
    screen: signedOut.ResetPassword,
    header: titleRow,
    background: behindCards,
  },
  ConfirmParentActivation: {
    background: behindCards,
    screen: signedOut.ConfirmParentActivation,
    header: {...titleRow, headerTitle: 'Confirm Activation'},
  },
  ChildSignUpStackNavigator: {stack: ChildSignUpStackNavigator},
  ParentSignUpStack: {stack: ParentSignUpStack},
  ChildAcceptInvitationScreen: {screen: signedOut.AcceptChildInvite, background: behindCards},
  SessionExpired: {screen: signedOut.SessionExpired, background: behindCards},
} satisfies Partial<StackScreens<'OnboardingStack'>>

/**
 * The four entries set to false are names that OnboardingStack has and for which this generation
 * has no screen. sharedScreens has no key in common with the others, so its place in the map
 * overrides nothing; a key added to it would win over the same key above it and lose to one below.
 */
export const OlderOnboardingStack = () => {
  useBranchDeepLinking()
  return (
    <StackNavigator<'OnboardingStack'>
      background="grey"
      screens={{
        SignIn: {screen: signedOut.SignInScreen, bare: true},
        CreateParentAccount: {screen: signedOut.CreateParentAccount},
        ...sharedScreens,
        Welcome: false,
        ParentPreOnboarding: false,
        SignUpAccountTypeSelection: false,
        OTPErrorScreen: false,
      }}
    />
  )
}

/**
 * SignIn and CreateParentAccount keep their route names but take other registry entries than in
 * OlderOnboardingStack, so navigate('SignIn') names a screen whichever generation is mounted.
 */
export const NewerOnboardingStack = () => {
  useBranchDeepLinking()
  // Decides whether Welcome is registered. With false or null, !hasUserOnboarded is true and
  // Welcome heads the list; with true the entry becomes false, and SignIn is the first one left.
  // If the value turned true while Welcome was open, the entry would go from under it.
  const {hasUserOnboarded} = useContext(NewerAppSwitchContext)
  return (
    <StackNavigator<'OnboardingStack'>
      background="white"
      screens={{
        Welcome: !hasUserOnboarded && {screen: signedOut.Welcome, bare: true},
        SignIn: {screen: signedOut.SignIn, bare: true},
        ParentPreOnboarding: {screen: signedOut.ParentPreOnboarding, bare: true},
        SignUpAccountTypeSelection: {
          screen: signedOut.SignUpAccountTypeSelection,
          header: {
            ...titleRow,
            showTitlePrimaryElement: true,
            showHeaderTitle: false,
            headerContainerStyle: {borderBottomWidth: 0},
          },
        },
        CreateParentAccount: {screen: signedOut.NewerCreateParentAccount},
        OTPErrorScreen: {screen: signedOut.OTPErrorScreen, bare: true, gesture: false},
        ...sharedScreens,
      }}
    />
  )
}
