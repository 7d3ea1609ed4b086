import {useTranslation} from '@/core/hooks/useTranslation'
import {resetToTabs} from '@/routing/navigation'
import {signedIn} from '../registry/signedInScreens'
import {
  PROFILE_SCREEN,
  SETTINGS_HELP_SCREEN,
  SETTINGS_LEGAL_SCREEN,
  SETTINGS_SCREEN,
  SUBSCRIPTION_SCREEN,
} from '@/routing/routes'
import {StackNavigator} from './StackNavigator'
import {noBack, titled, withClose} from './titled'

const closing = (headerTitle: string) =>
  titled(headerTitle, {...withClose, titleSecondaryElementOnPress: resetToTabs})

/** Starts without its close element; the screen may show it later. */
const closingLater = (headerTitle: string) =>
  titled(headerTitle, {showTitleSecondaryElement: false, titleSecondaryElementOnPress: resetToTabs})

export const SettingsStackNavigator = () => {
  const {t} = useTranslation('settings')
  return (
    <StackNavigator
      screens={[
        {route: SETTINGS_SCREEN, screen: signedIn.SettingsScreen, header: titled('Settings')},
        {route: SETTINGS_HELP_SCREEN, screen: signedIn.HelpScreen, header: closing(t('help.title'))},
        {route: SETTINGS_LEGAL_SCREEN, screen: signedIn.LegalScreen, header: closing('Legal')},
        {
          route: 'VersionsAndUpdates',
          screen: signedIn.VersionsAndUpdates,
          header: closing('Versions and Updates'),
        },
        {route: 'Security', screen: signedIn.Security, header: closingLater('Security')},
        {
          route: 'ChangePassword',
          screen: signedIn.ChangePassword,
          header: closingLater('Password Reset'),
        },
        {route: PROFILE_SCREEN, screen: signedIn.ProfileScreen, header: closing('Profile')},
        {route: 'NicknameEdit', screen: signedIn.NicknameEditScreen, header: closingLater('Nickname')},
        {
          route: 'MailingAddressEdit',
          screen: signedIn.MailingAddressEditScreen,
          header: closing('Mailing Address'),
        },
        {
          route: 'WithdrawFunds',
          screen: signedIn.WithdrawFunds,
          header: closingLater('Withdraw Funds'),
        },
        {
          route: 'SendMoneyToParent',
          screen: signedIn.SendMoneyToParent,
          header: 'own',
          gesture: false,
        },
        {
          route: SUBSCRIPTION_SCREEN,
          screen: signedIn.SubscriptionScreen,
          header: titled('Zunto Subscription'),
        },
        {
          route: 'ChildCardControls',
          screen: signedIn.ChildCardControls,
          header: titled(),
          gesture: false,
        },
      ]}
    />
  )
}

export const ReferAFriendNavigator = () => {
  const {t} = useTranslation('referAFriend')
  return (
    <StackNavigator
      background="white"
      screens={[
        {
          route: 'ReferAndEarnCash',
          screen: signedIn.ReferAndEarnCash,
          header: titled(' ', {...noBack, ...withClose}),
        },
        {
          route: 'ReferAFriendSeeDetails',
          screen: signedIn.ReferAFriendSeeDetails,
          header: titled(t('referSeeDetails.screenHeaderTitle'), withClose),
        },
      ]}
    />
  )
}
