/*
 * Builds the settings that a world hands to the application: amounts, ages, funding limits, an
 * outage notice and feature flags. makeConfig creates a fresh object on each call, so changing one
 * world's settings leaves another's alone, and readConfig returns what the world holds.
 */
import type {World} from '../worlds/World'

export interface ServerConfig {
  TRANSFER: {MIN_SEND_AMOUNT: number; MAX_SEND_AMOUNT: number}
  AGE_RESTRICTION: {MIN_AGE: number; MAX_AGE: number}
  FUNDING: {
    ONE_TIME_CHEQUING_MONETARY_LIMIT: number
    ONE_TIME_CREDIT_MONETARY_LIMIT: number
    WITHDRAW_DAILY_MONETARY_TRANSFER_LIMIT: number
    MINIMUM_WITHDRAWAL_AMOUNT: number
    SHOW_FUNDING_CHEQUING_ACCOUNTS: boolean
  }
  /** Null when all is well: a missing key would leave an old outage standing. */
  SERVICE_OUTAGE: {message: string} | null
  FEATURE_FLAGS: Record<string, boolean | string>
}

const FEATURES = [
  'ANDROID_FEATURE',
  'BIOMETRIC_FEATURE',
  'FEEDBACK_REPORTER_FEATURE',
  'IDV_FEATURE',
  'INTERAC_FEATURE',
  'INVITE_CODE_FEATURE',
  'ONBOARDING_PHASE_1',
  'PHYSICAL_CARD_FEATURE',
  'PHYSICAL_CARD_SECOND_PHASE_FEATURE',
  'PLAY_FEATURE',
  'REFERRAL_FEATURE',
  'SEND_MONEY_TO_PARENT_FEATURE',
  'SUBSCRIPTIONS_FEATURE',
  'TASK_MOD_FEATURE',
  'TAVO_FREE_FOR_LIFE_OFFER_FEATURE',
]

/**
 * One argument switches all the listed features together. OFI_DOWN is spread in last and stays
 * false either way, so turning the features on does not report it as down.
 */
export const makeConfig = (areFeaturesOn = true): ServerConfig => ({
  TRANSFER: {MIN_SEND_AMOUNT: 1, MAX_SEND_AMOUNT: 200},
  AGE_RESTRICTION: {MIN_AGE: 6, MAX_AGE: 18},
  FUNDING: {
    ONE_TIME_CHEQUING_MONETARY_LIMIT: 500,
    ONE_TIME_CREDIT_MONETARY_LIMIT: 200,
    WITHDRAW_DAILY_MONETARY_TRANSFER_LIMIT: 500,
    MINIMUM_WITHDRAWAL_AMOUNT: 1,
    SHOW_FUNDING_CHEQUING_ACCOUNTS: true,
  },
  SERVICE_OUTAGE: null,
  FEATURE_FLAGS: {...Object.fromEntries(FEATURES.map((name) => [name, areFeaturesOn])), OFI_DOWN: false},
})

/**
 * This is the world's own object and not a copy, so a change made to it by the caller stays.
 */
export const readConfig = (world: World): ServerConfig => world.config
