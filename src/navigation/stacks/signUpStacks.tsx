import {useTranslation} from '@/core/hooks/useTranslation'
import {useIDVExit} from '@/screens/session/sign-out/useLogout'
import {navigate} from '../navigation'
import {StackNavigator} from './StackNavigator'
import {noBack, withClose} from './titled'

const titleRow = {showHeaderTitleContent: true}

export const ChildSignUpStackNavigator = () => (
  <StackNavigator
    header={{
      ...titleRow,
      ...withClose,
      headerTitle: 'Sign Up',
      titleSecondaryElementOnPress: () => navigate('SignIn'),
    }}
    screens={[
      {route: 'ChildSignUp', screen: 'ChildSignUp', header: noBack},
      {route: 'ChildSignUpWithInvite', screen: 'ChildSignUpWithInvite'},
      {route: 'ChildSignUpNoInvite', screen: 'ChildSignUpNoInvite'},
      {
        route: 'ChildSignUpInviteCode',
        screen: 'ChildSignUpInviteCode',
        header: {headerTitle: 'Invitation Code'},
      },
    ]}
  />
)

const noWayOut = {...titleRow, ...noBack, showTitleSecondaryElement: false}

export const ParentSignUpStack = () => {
  const {t} = useTranslation('idVerification')
  const {logoutAndExit} = useIDVExit()
  const leaving = {...titleRow, ...withClose, titleSecondaryElementOnPress: () => void logoutAndExit()}
  return (
    <StackNavigator
      screens={[
        {
          route: 'InitialIDVerificationScreen',
          screen: 'InitialIDVerificationScreen',
          header: {...leaving, ...noBack, headerTitle: 'Account Created'},
        },
        {
          route: 'OnboardingPathScreen',
          screen: 'OnboardingPathScreen',
          header: {...leaving, headerTitle: 'ID Verification'},
        },
        {route: 'OnboardParentVQLAccount', screen: 'OnboardParentVQLAccount'},
        {
          route: 'IDVerificationScreen',
          screen: 'IDVerificationScreen',
          header: {...noWayOut, headerTitle: t('headerTitle')},
        },
        {
          route: 'IDVFailedScreen',
          screen: 'IDVFailedScreen',
          header: {...noWayOut, headerTitle: 'ID Verification'},
        },
        {route: 'WaitlistSuccess', screen: 'WaitlistSuccess', header: {...titleRow, ...withClose}},
      ]}
    />
  )
}
