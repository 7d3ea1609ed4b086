/*
 * Defines the settings stack and the refer-a-friend stack. Neither gives StackNavigator a header
 * for the whole stack, so each screen brings its own, built with titled or, for SendMoneyToParent,
 * given as 'own'. The helpers closing and closingLater put resetToTabs behind the close element,
 * which leads out of the settings to the tabs. Several route names come from constants, so that
 * screens and callers share one spelling.
 */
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

/**
 * closing('Legal') yields showHeaderTitleContent true, showWalletContent false, headerTitle
 * 'Legal', showTitleSecondaryElement true and resetToTabs as the press handler. The function is
 * passed, not called, so the reset happens on the press and not while rendering.
 */
const closing = (headerTitle: string) =>
  titled(headerTitle, {...withClose, titleSecondaryElementOnPress: resetToTabs})

/** Starts without its close element; the screen may show it later. */
const closingLater = (headerTitle: string) =>
  titled(headerTitle, {showTitleSecondaryElement: false, titleSecondaryElementOnPress: resetToTabs})

/**
 * For ChildCardControls, titled() gets undefined and leaves headerTitle out altogether, which is
 * not the same as passing a blank title.
 */
export const SettingsStackNavigator = () => {
  const {t} = useTranslation('settings')
  return (
    <StackNavigator<'SettingsStack'>
      screens={{
        [SETTINGS_SCREEN]: {screen: signedIn.SettingsScreen, header: titled('Settings')},
        [SETTINGS_HELP_SCREEN]: {screen: signedIn.HelpScreen, header: closing(t('help.title'))},
        [SETTINGS_LEGAL_SCREEN]: {screen: signedIn.LegalScreen, header: closing('Legal')},
        VersionsAndUpdates: {
          screen: signedIn.VersionsAndUpdates,
          header: closing('Versions and Updates'),
        },
        Security: {screen: signedIn.Security, header: closingLater('Security')},
        ChangePassword: {
          screen: signedIn.ChangePassword,
          header: closingLater('Password Reset'),
        },
        [PROFILE_SCREEN]: {screen: signedIn.ProfileScreen, header: closing('Profile')},
        NicknameEdit: {screen: signedIn.NicknameEditScreen, header: closingLater('Nickname')},
        MailingAddressEdit: {
          screen: signedIn.MailingAddressEditScreen,
          header: closing('Mailing Address'),
        },
        WithdrawFunds: {
          screen: signedIn.WithdrawFunds,
          header: closingLater('Withdraw Funds'),
        },
        SendMoneyToParent: {
          screen: signedIn.SendMoneyToParent,
          header: 'own',
          gesture: false,
        },
        [SUBSCRIPTION_SCREEN]: {
          screen: signedIn.SubscriptionScreen,
          header: titled('Zunto Subscription'),
        },
        ChildCardControls: {
          screen: signedIn.ChildCardControls,
          header: titled(),
          gesture: false,
        },
      }}
    />
  )
}

/**
 * The title ' ' is not undefined, so titled keeps it and the header carries a blank title rather
 * than none. noBack and withClose set different keys, so both hold on ReferAndEarnCash, while
 * ReferAFriendSeeDetails leaves the back element alone.
 */
export const ReferAFriendNavigator = () => {
  const {t} = useTranslation('referAFriend')
  return (
    <StackNavigator<'ReferAFriendStack'>
      background="white"
      screens={{
        ReferAndEarnCash: {
          screen: signedIn.ReferAndEarnCash,
          header: titled(' ', {...noBack, ...withClose}),
        },
        ReferAFriendSeeDetails: {
          screen: signedIn.ReferAFriendSeeDetails,
          header: titled(t('referSeeDetails.screenHeaderTitle'), withClose),
        },
      }}
    />
  )
}
