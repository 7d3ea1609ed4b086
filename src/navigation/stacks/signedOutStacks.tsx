import {useContext} from 'react'
import {useAttributionLinks} from '../links/useAttributionLinks'
import {NewerAppSwitchContext} from '../switch/AppSwitchContext'
import {ChildSignUpStackNavigator, ParentSignUpStack} from './signUpStacks'
import {StackNavigator, type StackScreen} from './StackNavigator'

const titleRow = {showHeaderTitleContent: true}

/** The older welcome: one page, shown until the first launch has been passed. */
export const PreOnboardingStack = () => (
  <StackNavigator
    background="lightGrey"
    screens={[{route: 'PreOnboarding', screen: 'PreOnboardingScreen', bare: true}]}
  />
)

const passwordScreens: StackScreen[] = [
  {route: 'ForgotPassword', screen: 'ForgotPassword', header: titleRow},
  {route: 'ResetPassword', screen: 'ResetPassword', header: titleRow},
]

const confirmation: StackScreen = {
  route: 'ConfirmParentActivation',
  screen: 'ConfirmParentActivation',
  header: {...titleRow, headerTitle: 'Confirm Activation'},
}

const otherWaysIn: StackScreen[] = [
  {route: 'ChildSignUpStackNavigator', stack: ChildSignUpStackNavigator},
  {route: 'ParentSignUpStack', stack: ParentSignUpStack},
  {route: 'ChildAcceptInvitationScreen', screen: 'AcceptChildInvite'},
  {route: 'SessionExpired', screen: 'SessionExpired'},
]

export const OlderOnboardingStack = () => {
  useAttributionLinks()
  return (
    <StackNavigator
      background="grey"
      screens={[
        {route: 'SignIn', screen: 'SignInScreen', bare: true},
        ...passwordScreens,
        {route: 'CreateParentAccount', screen: 'CreateParentAccount'},
        confirmation,
        ...otherWaysIn,
      ]}
    />
  )
}

const welcome: StackScreen = {route: 'Welcome', screen: 'Welcome', bare: true}

export const NewerOnboardingStack = () => {
  useAttributionLinks()
  const {hasUserOnboarded} = useContext(NewerAppSwitchContext)
  return (
    <StackNavigator
      background="white"
      screens={[
        ...(hasUserOnboarded ? [] : [welcome]),
        {route: 'SignIn', screen: 'SignIn', bare: true},
        {route: 'ParentPreOnboarding', screen: 'ParentPreOnboarding', bare: true},
        {
          route: 'SignUpAccountTypeSelection',
          screen: 'SignUpAccountTypeSelection',
          header: {
            ...titleRow,
            showTitlePrimaryElement: true,
            showHeaderTitle: false,
            headerContainerStyle: {borderBottomWidth: 0},
          },
        },
        ...passwordScreens,
        {route: 'CreateParentAccount', screen: 'NewerCreateParentAccount'},
        {route: 'OTPErrorScreen', screen: 'OTPErrorScreen', bare: true, gesture: false},
        confirmation,
        ...otherWaysIn,
      ]}
    />
  )
}
