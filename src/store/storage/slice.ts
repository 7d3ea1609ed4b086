/*
 * Holds the device's remembered values and changes them one key at a time, except for the
 * biometric enrolment, whose three keys are reset together. Stored data replaces the defaults when
 * it has been read back.
 */
import {handleActions, withoutKey} from '../handleActions'
import {REHYDRATE} from '../persistence'
import type {StorageData, StorageState} from './types'

/**
 * These are only the starting values. Deleting a key doesn't bring its default back: without
 * `showFreeForLifeOffer` the value is undefined, not true, and `loginFlow` loads no subscription
 * for the offer.
 */
const defaults: StorageState = {
  data: {
    shownParentHomeOnboardingInterstitial: false,
    shownParentSpendOnboardingInterstitial: false,
    shownParentEarnOnboardingInterstitial: false,
    shownParentPlayOnboardingInterstitial: false,
    shownChildWalletOnboardingInterstitial: false,
    shownChildEarnOnboardingInterstitial: false,
    shownChildNotificationOnboardingInterstitial: false,
    shownChildPlayOnboardingInterstitial: false,
    shownPlayFeatureIntroduction: false,
    shownLockedTriviaIntroduction: false,
    shownNotificationOnboardingInterstitial: false,
    isChildInviteHidden: false,
    hasAddedFunds: false,
    username: '',
    showWithdrawFundsModal: true,
    userBiometricMemberId: '',
    userBiometricOption: undefined,
    shownBiometricFeatureIntroduction: false,
    showFreeForLifeOffer: true,
    showPrintCardIsHereCard: true,
  },
}

/** The one slice that outlives the process, and a sign-out. */
export const storage = handleActions<StorageState>(defaults, {
  // The payload becomes the whole state; no defaults are merged in here.
  [REHYDRATE]: (_, {payload}) => payload,
  'STORAGE/SET_ITEM': ({data}, {payload: {key, value}}) => ({data: {...data, [key]: value}}),
  'STORAGE/DELETE_ITEM': ({data}, {payload: {key}}) => ({
    data: withoutKey(data as Record<string, unknown>, key) as StorageData,
  }),
  'STORAGE/RESET_BIO_AUTH': ({data}) => ({
    data: {
      ...data,
      userBiometricMemberId: '',
      userBiometricOption: undefined,
      shownBiometricFeatureIntroduction: false,
    },
  }),
})
