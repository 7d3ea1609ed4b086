import {useContext} from 'react'
import {useIDVExit} from '@/screens/session/sign-out/useLogout'
import {useBranchDeepLinking} from '@/routing/links/useBranchDeepLinking'
import {navigate} from '@/routing/navigation'
import {signedOut} from '../registry/signedOutScreens'
import {NewerAppSwitchContext} from '@/routing/AppSwitchContext'
import {StackNavigator, type StackScreen} from './StackNavigator'
import {noBack, withClose} from './titled'

const titleRow = {showHeaderTitleContent: true}

const ChildSignUpStackNavigator = () => (
  <StackNavigator
    background="grey"
    header={{
      ...titleRow,
      ...withClose,
      headerTitle: 'Sign Up',
      titleSecondaryElementOnPress: () => navigate('SignIn'),
    }}
    screens={[
      {route: 'ChildSignUp', screen: signedOut.ChildSignUp, header: noBack},
      {route: 'ChildSignUpWithInvite', screen: signedOut.ChildSignUpWithInvite},
      {route: 'ChildSignUpNoInvite', screen: signedOut.ChildSignUpNoInvite},
      {
        route: 'ChildSignUpInviteCode',
        screen: signedOut.ChildSignUpInviteCode,
        header: {headerTitle: 'Invitation Code'},
      },
    ]}
  />
)

const ParentSignUpStack = () => {
  const {logoutAndExit} = useIDVExit()
  const leaving = {...titleRow, ...withClose, titleSecondaryElementOnPress: () => void logoutAndExit()}
  return (
    <StackNavigator
      background="grey"
      screens={[
        {
          route: 'InitialIDVerificationScreen',
          screen: signedOut.InitialIDVerificationScreen,
          header: {...leaving, ...noBack, headerTitle: 'Account Created'},
        },
        {
          route: 'OnboardingPathScreen',
          screen: signedOut.OnboardingPathScreen,
          header: {...leaving, headerTitle: 'ID Verification'},
        },
        {route: 'OnboardParentVQLAccount', screen: signedOut.OnboardParentVQLAccount},
        {route: 'IDVerificationScreen', screen: signedOut.IDVerificationScreen},
        {
          route: 'IDVFailedScreen',
          screen: signedOut.IDVFailedScreen,
          header: {...titleRow, ...noBack, headerTitle: 'ID Verification'},
        },
        {
          route: 'WaitlistSuccess',
          screen: signedOut.WaitlistSuccess,
          header: {...titleRow, ...withClose},
        },
      ]}
    />
  )
}

/** The older welcome: one page, shown until the first launch has been passed. */
export const PreOnboardingStack = () => {
  useBranchDeepLinking()
  return (
    <StackNavigator
      background="lightGrey"
      screens={[{route: 'PreOnboarding', screen: signedOut.PreOnboardingScreen, bare: true}]}
    />
  )
}

/** On white, nobody would see the edges of their cards. */
const behindCards = 'grey'

const passwordScreens: StackScreen[] = [
  {
    route: 'ForgotPassword',
    screen: signedOut.ForgotPassword,
    header: titleRow,
    background: behindCards,
  },
  {
    route: 'ResetPassword',
    screen: signedOut.ResetPassword,
    header: titleRow,
    background: behindCards,
  },
]

const confirmation: StackScreen = {
  route: 'ConfirmParentActivation',
  background: behindCards,
  screen: signedOut.ConfirmParentActivation,
  header: {...titleRow, headerTitle: 'Confirm Activation'},
}

const otherWaysIn: StackScreen[] = [
  {route: 'ChildSignUpStackNavigator', stack: ChildSignUpStackNavigator},
  {route: 'ParentSignUpStack', stack: ParentSignUpStack},
  {route: 'ChildAcceptInvitationScreen', screen: signedOut.AcceptChildInvite, background: behindCards},
  {route: 'SessionExpired', screen: signedOut.SessionExpired, background: behindCards},
]

export const OlderOnboardingStack = () => {
  useBranchDeepLinking()
  return (
    <StackNavigator
      background="grey"
      screens={[
        {route: 'SignIn', screen: signedOut.SignInScreen, bare: true},
        ...passwordScreens,
        {route: 'CreateParentAccount', screen: signedOut.CreateParentAccount},
        confirmation,
        ...otherWaysIn,
      ]}
    />
  )
}

const welcome: StackScreen = {route: 'Welcome', screen: signedOut.Welcome, bare: true}

export const NewerOnboardingStack = () => {
  useBranchDeepLinking()
  const {hasUserOnboarded} = useContext(NewerAppSwitchContext)
  return (
    <StackNavigator
      background="white"
      screens={[
        ...(hasUserOnboarded ? [] : [welcome]),
        {route: 'SignIn', screen: signedOut.SignIn, bare: true},
        {route: 'ParentPreOnboarding', screen: signedOut.ParentPreOnboarding, bare: true},
        {
          route: 'SignUpAccountTypeSelection',
          screen: signedOut.SignUpAccountTypeSelection,
          header: {
            ...titleRow,
            showTitlePrimaryElement: true,
            showHeaderTitle: false,
            headerContainerStyle: {borderBottomWidth: 0},
          },
        },
        ...passwordScreens,
        {route: 'CreateParentAccount', screen: signedOut.NewerCreateParentAccount},
        {route: 'OTPErrorScreen', screen: signedOut.OTPErrorScreen, bare: true, gesture: false},
        confirmation,
        ...otherWaysIn,
      ]}
    />
  )
}
