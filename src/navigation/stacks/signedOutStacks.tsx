import {useContext} from 'react'
import {useBranchDeepLinking} from '../links/useBranchDeepLinking'
import {signedOut} from '../registry/signedOutScreens'
import {NewerAppSwitchContext} from '../switch/AppSwitchContext'
import {ChildSignUpStackNavigator, ParentSignUpStack} from './signUpStacks'
import {StackNavigator, type StackScreen} from './StackNavigator'

const titleRow = {showHeaderTitleContent: true}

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
