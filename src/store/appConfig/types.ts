/**
 * Describes the configuration that the back end steers and the state that holds it. Three sections
 * of `AppConfig` are required, as the slice has defaults for them, and three are optional. The
 * numeric limits inside a section may be missing too, so a reader needs a fallback, such as the
 * one in `transferBounds`.
 */
export const AppConfigTypes = {
  FUNDING: 'FUNDING',
  TRANSFER: 'TRANSFER',
  AGE_RESTRICTION: 'AGE_RESTRICTION',
  SERVICE_OUTAGE: 'SERVICE_OUTAGE',
  FEATURE_FLAGS: 'FEATURE_FLAGS',
  CONTENTFUL_ENVIRONMENT: 'CONTENTFUL_ENVIRONMENT',
} as const

/**
 * `PREVIEW` is 0 and counts as false, so compare with these constants instead of testing the
 * value's truth.
 */
export const ContentfulEnvironment = {PREVIEW: 0, LIVE: 1} as const
export type ContentfulEnvironment = (typeof ContentfulEnvironment)[keyof typeof ContentfulEnvironment]

export interface TransferLimitsConfig {
  /**
   * When absent, `transferBounds` uses 0.01. A 0 is kept, since only null and undefined fall back.
   */
  MIN_SEND_AMOUNT?: number
  MAX_SEND_AMOUNT?: number
}

/** Of the children who may be invited, in whole years. */
export interface AgeRestriction {
  MIN_AGE?: number
  MAX_AGE?: number
}

export interface FundingLimitsConfig {
  ONE_TIME_CHEQUING_MONETARY_LIMIT?: number
  ONE_TIME_CREDIT_MONETARY_LIMIT?: number
  WITHDRAW_DAILY_MONETARY_TRANSFER_LIMIT?: number
  MINIMUM_WITHDRAWAL_AMOUNT?: number
  SHOW_FUNDING_CHEQUING_ACCOUNTS: boolean
}

export type FeatureFlag =
  | 'ANDROID_FEATURE'
  | 'BIOMETRIC_FEATURE'
  | 'FEEDBACK_REPORTER_FEATURE'
  | 'IDV_FEATURE'
  | 'INTERAC_FEATURE'
  | 'INVITE_CODE_FEATURE'
  | 'TAVO_FREE_FOR_LIFE_OFFER_FEATURE'
  | 'OFI_DOWN'
  | 'ONBOARDING_PHASE_1'
  | 'PHYSICAL_CARD_FEATURE'
  | 'PHYSICAL_CARD_LAUNCH_DATE'
  | 'PHYSICAL_CARD_SECOND_PHASE_FEATURE'
  | 'PLAY_FEATURE'
  | 'REFERRAL_FEATURE'
  | 'SEND_MONEY_TO_PARENT_FEATURE'
  | 'SUBSCRIPTIONS_FEATURE'
  | 'TASK_MOD_FEATURE'

/**
 * A value can be a boolean, a version range or other data, hence `unknown`. Its truth alone
 * doesn't tell whether the flag is set: `'>=5.2.0'` is truthy, yet unset on version 5.1.9.
 */
export type FeatureFlags = Partial<Record<FeatureFlag, unknown>>

export interface AppConfig {
  TRANSFER: TransferLimitsConfig
  AGE_RESTRICTION: AgeRestriction
  CONTENTFUL_ENVIRONMENT: ContentfulEnvironment
  /** Absent until the back end has answered: money screens wait for it. */
  FUNDING?: FundingLimitsConfig
  /** Null when an outage has ended. */
  SERVICE_OUTAGE?: {message: string} | null
  FEATURE_FLAGS?: FeatureFlags
}

export interface AppConfigState {
  error: unknown
  isLoading: boolean
  data: AppConfig
}
