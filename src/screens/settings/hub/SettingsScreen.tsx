/*
 * Builds the settings hub: a grid of tiles with the app version below it. The member's role picks
 * one of two key lists, feature flags add or swap keys, and the catalogue turns the keys into
 * tiles that mostly navigate to another screen. Logging out is the exception, as it first opens a
 * confirmation and dispatches only when that succeeds.
 */
import {useEffect, useState} from 'react'
import {Config} from '@/core/config/Config'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Text} from '@/design-system/components/Text'
import {useDeveloperOverride} from '@/feedback-reporter/enabling/useDeveloperOverride'
import {navigate} from '@/routing/navigation'
import {ConfirmationModal} from '@/overlays/modal-contents/ConfirmationModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {appVersion} from '@/platform/appVersion'
import {Pressable} from '@/platform/pressable'
import {updates} from '@/platform/updates'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {isCurrentUserChild} from '@/store/members/selectors'
import {logOut} from '@/store/session/logOut'
import {TileGrid} from './TileGrid'
import {addTintColorToCards, type SettingsTile} from './tiles'

/** The installed version and the update that runs in it. */
const useVersionText = () => {
  // Stays empty until the lookup below answers, so the footer first reads "App Version: " with
  // nothing after it.
  const [text, setText] = useState('')
  useEffect(() => {
    // With version 2.1.0 and an update labelled v7 the text becomes 2.1.0:v7; without an update it
    // is 2.1.0. A failed lookup is swallowed and leaves the text empty.
    updates.getRunning().then(
      (update) => setText(update ? `${appVersion}:${update.label}` : appVersion),
      () => {},
    )
  }, [])
  return text
}

/** Ten taps turn the feedback reporter on. */
const VersionFooter = () => {
  const version = useVersionText()
  const hasReporter = useFeatureFlag('FEEDBACK_REPORTER_FEATURE')
  const {increment} = useDeveloperOverride({numDaysToExpire: Config.ENV === 'PROD' ? 0 : 999})
  // Without the feature flag the taps count for nothing, but the version can still be read.
  return (
    <Pressable accessibilityRole="text" disabled={!hasReporter} onPress={increment}>
      <Text variant="tiny-bold" color="#000" opacity={0.6} m={15} mt={10}>
        {`App Version: ${version}`}
      </Text>
    </Pressable>
  )
}

/**
 * Returns a function, so the hooks run while rendering and the modal opens only at the press.
 */
const useConfirmLogOut = () => {
  const dispatch = useAppDispatch()
  const {openModal} = useModalSlot()
  return () =>
    openModal({
      name: 'Confirm Log Out',
      component: (
        <ConfirmationModal
          title="Log Out"
          body="Are you sure you want to log out of Zunto?"
          onSuccess={() => void dispatch(logOut())}
        />
      ),
    })
}

/** What the signed-in member can do in the settings. */
const useSettingsTiles = (): SettingsTile[] => {
  const {t} = useTranslation('settings')
  const isChild = useAppSelector(isCurrentUserChild)
  const confirmLogOut = useConfirmLogOut()
  // One of the two keys takes the same place in both lists, so a member never sees both tiles.
  const security = useFeatureFlag('BIOMETRIC_FEATURE') ? 'security' : 'change_password'
  const canSendToParent = useFeatureFlag('SEND_MONEY_TO_PARENT_FEATURE')
  const hasCardControls = useFeatureFlag('PHYSICAL_CARD_SECOND_PHASE_FEATURE')
  const hasSubscriptions = useFeatureFlag('SUBSCRIPTIONS_FEATURE')

  // Holds the tiles of both roles; those not listed below are simply not drawn. With `satisfies`
  // each entry is checked as a tile while the exact keys stay known, and the lists below are
  // checked against them.
  const catalogue = {
    invite_child: {
      title: 'Invite Child',
      svg: 'SettingsInviteChild',
      onPress: () => navigate('InviteAChildStack'),
    },
    profile: {title: 'Profile', svg: 'SettingsProfile', onPress: () => navigate('ProfileScreen')},
    help: {title: t('help.title'), svg: 'SettingsHelp', onPress: () => navigate('HelpScreen')},
    security: {title: 'Security', svg: 'security', onPress: () => navigate('Security')},
    change_password: {
      title: 'Change Password',
      svg: 'SettingsChangePassword',
      onPress: () => navigate('ChangePassword'),
    },
    legal: {title: 'Legal', svg: 'SettingsLegal', onPress: () => navigate('LegalScreen')},
    withdraw_funds: {
      title: 'Withdraw Funds',
      svg: 'SettingsWallet',
      onPress: () => navigate('WithdrawFunds'),
    },
    send_money_to_parent: {
      title: 'Send Money to Parent',
      svg: 'SettingsWallet',
      onPress: () => navigate('SendMoneyToParent'),
    },
    subscription: {
      title: 'Subscription',
      svg: 'SettingsSubscription',
      onPress: () => navigate('SubscriptionScreen'),
    },
    log_out: {title: 'Log Out', svg: 'SettingsLogout', onPress: confirmLogOut},
    child_card_controls: {
      title: t('childCard.title'),
      svg: 'SettingsCardControls',
      onPress: () => navigate('ChildCardControls'),
    },
  } satisfies Record<string, SettingsTile>

  // Spreading the result adds the keys or nothing: only(false, 'legal', 'subscription') gives an
  // empty array and leaves no gap in the list.
  const only = <Key extends keyof typeof catalogue>(isOn: boolean, ...keys: Key[]) => (isOn ? keys : [])

  // The order here is the order on the screen, and colours are given after the flags have been
  // applied. A parent's log_out is at index 5 without subscriptions (5 % 3 = 2, zuntoYellow) and
  // at index 7 with them (7 % 3 = 1, zuntoGreen).
  return addTintColorToCards(
    isChild
      ? [
          'profile',
          'help',
          security,
          ...only(canSendToParent, 'send_money_to_parent'),
          'legal',
          ...only(hasCardControls, 'child_card_controls'),
          'log_out',
        ]
      : [
          'invite_child',
          'profile',
          'help',
          security,
          'withdraw_funds',
          ...only(hasSubscriptions, 'legal', 'subscription'),
          'log_out',
        ],
    catalogue,
  )
}

/** The way to everything that isn't money or family. */
export const SettingsScreen = () => (
  <TileGrid tiles={useSettingsTiles()}>
    <VersionFooter />
  </TileGrid>
)
