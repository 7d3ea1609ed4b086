/**
 * Names the keys of the device's remembered values and gives each its type of value. The types are
 * derived from this object, so a key added here becomes part of `StorageData` by itself. The
 * stored data uses the texts on the right, which can differ from the names: `HIDE_INVITE_CHILD`
 * stands for `isChildInviteHidden`.
 */
export const StorageType = {
  SHOWN_PARENT_HOME_ONBOARDING_INTERSTITIAL: 'shownParentHomeOnboardingInterstitial',
  SHOWN_PARENT_SPEND_ONBOARDING_INTERSTITIAL: 'shownParentSpendOnboardingInterstitial',
  SHOWN_PARENT_EARN_ONBOARDING_INTERSTITIAL: 'shownParentEarnOnboardingInterstitial',
  SHOWN_PARENT_PLAY_ONBOARDING_INTERSTITIAL: 'shownParentPlayOnboardingInterstitial',
  SHOWN_CHILD_WALLET_ONBOARDING_INTERSTITIAL: 'shownChildWalletOnboardingInterstitial',
  SHOWN_CHILD_EARN_ONBOARDING_INTERSTITIAL: 'shownChildEarnOnboardingInterstitial',
  SHOWN_CHILD_NOTIFICATION_ONBOARDING_INTERSTITIAL: 'shownChildNotificationOnboardingInterstitial',
  SHOWN_CHILD_PLAY_ONBOARDING_INTERSTITIAL: 'shownChildPlayOnboardingInterstitial',
  SHOWN_PLAY_FEATURE_INTRODUCTION: 'shownPlayFeatureIntroduction',
  SHOWN_LOCKED_TRIVIA_INTRODUCTION: 'shownLockedTriviaIntroduction',
  SHOWN_NOTIFICATION_ONBOARDING_INTERSTITIAL: 'shownNotificationOnboardingInterstitial',
  HIDE_INVITE_CHILD: 'isChildInviteHidden',
  TRIVIA_BOOKMARK: 'triviaBookmark',
  ADDED_FUNDS: 'hasAddedFunds',
  USERNAME: 'username',
  SHOW_WITHDRAW_FUNDS_MODAL: 'showWithdrawFundsModal',
  USER_BIOMETRIC_MEMBER_ID: 'userBiometricMemberId',
  USER_BIOMETRIC_OPTION: 'userBiometricOption',
  SHOWN_BIOMETRIC_FEATURE_INTRODUCTION: 'shownBiometricFeatureIntroduction',
  SHOW_FREE_FOR_LIFE_OFFER: 'showFreeForLifeOffer',
  SHOW_PRINT_CARD_IS_HERE_CARD: 'showPrintCardIsHereCard',
} as const
/**
 * The union of the texts above; it shares its name with the object, so one import serves as value
 * and type.
 */
export type StorageType = (typeof StorageType)[keyof typeof StorageType]

export interface TriviaBookmark {
  triviaId: string
  triviaTitle: string
  /** A date-time text. */
  date: string
}

/**
 * A new key that holds text has to be listed here, or it is typed as a boolean.
 */
type Texts = 'username' | 'userBiometricMemberId' | 'userBiometricOption'

/** What the device remembers, whoever signs in. A key that isn't there reads as not set. */
export type StorageData = {
  /**
   * So `username` takes a string, `triviaBookmark` its record, and `hasAddedFunds` a boolean.
   */
  [Key in StorageType]?: Key extends 'triviaBookmark' ? TriviaBookmark : Key extends Texts ? string : boolean
}

export interface StorageState {
  data: StorageData
}
