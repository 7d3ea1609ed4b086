/*
 * Defines the child and parent sign-up stacks, passing screens as an array whose entries each
 * carry their route name. Header settings are assembled by spreading small objects, where a later
 * spread wins. In the child stack the close element goes to sign-in, whereas on the parent's first
 * two screens it runs logoutAndExit.
 */
import {useIDVExit} from '@/screens/session/sign-out/useLogout'
import {navigate} from '../navigation'
import {signedOut} from '../registry/signedOutScreens'
import {StackNavigator} from './StackNavigator'
import {noBack, withClose} from './titled'

/**
 * Asks for the title row only; unlike titled, it leaves showWalletContent unset.
 */
const titleRow = {showHeaderTitleContent: true}

/**
 * The shared header brings the title 'Sign Up' and the close handler; ChildSignUp only takes away
 * the back element, and ChildSignUpInviteCode only changes the title.
 */
export const ChildSignUpStackNavigator = () => (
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

export const ParentSignUpStack = () => {
  const {logoutAndExit} = useIDVExit()
  // void drops the promise, so the press handler returns nothing and no caller waits for the
  // logout. IDVFailedScreen and WaitlistSuccess start from titleRow instead, so neither carries
  // this handler.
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
