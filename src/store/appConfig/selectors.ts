/*
 * Reads the parts of the configuration, without the loading and error fields around it. Transfer
 * limits, age restriction and content environment start from defaults; the other three can be
 * undefined, and callers must allow for it.
 */
import type {RootState} from '../types'

export const appConfigState = (state: RootState) => state.appConfig.data
export const getTransferLimitsConfig = (state: RootState) => appConfigState(state).TRANSFER
export const getAgeRestrictionConfig = (state: RootState) => appConfigState(state).AGE_RESTRICTION
export const getFundingLimitsConfig = (state: RootState) => appConfigState(state).FUNDING
export const getServiceOutage = (state: RootState) => appConfigState(state).SERVICE_OUTAGE
export const getFeatureFlags = (state: RootState) => appConfigState(state).FEATURE_FLAGS
export const getContentfulEnvironment = (state: RootState) => appConfigState(state).CONTENTFUL_ENVIRONMENT
