/*
 * Reads subscriptions and pricings from the state and answers what the first subscription means
 * for the member. A missing `trialEndsAt` is parsed as an empty text, which gives an invalid date
 * that is before nothing, so `isPaying` is false.
 */
import {moment} from '@/core/format/dates'
import {requestState} from '../requests/requestState'
import type {RootState} from '../types'
import {PricingTypeEnum, type PricingType, type Subscription} from './types'

export const pluckSubscriptionData = (state: RootState) => state.subscription
export const {
  isLoading: subscriptionDataIsLoading,
  error: subscriptionDataError,
  loadingTypes: SUBSCRIPTIONS_LOADING_TYPES,
} = requestState('SUBSCRIPTIONS/GET_SUBSCRIPTIONS')

export const selectActivePricingData = (state: RootState) => state.pricings
export const {
  isLoading: pricingDataIsLoading,
  error: pricingDataError,
  loadingTypes: PRICINGS_LOADING_TYPES,
} = requestState('PRICING/GET_ACTIVE_PRICINGS')

export const FREE_FOR_LIFE_PRICING_TYPES: readonly PricingType[] = [
  PricingTypeEnum.GRANDFATHERED,
  PricingTypeEnum.TAVO_OR_STUDENT_BANKING,
]

/**
 * Takes the first entry only. An empty list, or an entry whose pricing is null or missing, gives
 * false.
 */
export const isFreeForLife = ([subscription]: readonly Subscription[]) =>
  !!subscription?.pricing && FREE_FOR_LIFE_PRICING_TYPES.includes(subscription.pricing.pricingType)

/** The free trial has ended. */
export const isPaying = ([subscription]: readonly Subscription[]) =>
  !!subscription && moment(subscription.trialEndsAt ?? '', moment.ISO_8601).isBefore(moment())
