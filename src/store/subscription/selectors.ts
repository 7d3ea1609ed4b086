import {moment} from '@/core/format/dates'
import {selectErroredSelectorByActionType, selectLoadingSelectorByActionTypes} from '../requests/selectors'
import type {RootState} from '../types'
import {PricingTypeEnum, type PricingType, type Subscription} from './types'

export const SUBSCRIPTIONS_LOADING_TYPES = ['SUBSCRIPTIONS/GET_SUBSCRIPTIONS_START']
export const PRICINGS_LOADING_TYPES = ['PRICING/GET_ACTIVE_PRICINGS_START']

export const pluckSubscriptionData = (state: RootState) => state.subscription
export const subscriptionDataIsLoading = (state: RootState) =>
  selectLoadingSelectorByActionTypes(state, SUBSCRIPTIONS_LOADING_TYPES)
export const subscriptionDataError = (state: RootState) =>
  selectErroredSelectorByActionType(state, 'SUBSCRIPTIONS/GET_SUBSCRIPTIONS_ERROR')

export const selectActivePricingData = (state: RootState) => state.pricings
export const pricingDataIsLoading = (state: RootState) =>
  selectLoadingSelectorByActionTypes(state, PRICINGS_LOADING_TYPES)
export const pricingDataError = (state: RootState) =>
  selectErroredSelectorByActionType(state, 'PRICING/GET_ACTIVE_PRICINGS_ERROR')

export const FREE_FOR_LIFE_PRICING_TYPES: readonly PricingType[] = [
  PricingTypeEnum.GRANDFATHERED,
  PricingTypeEnum.TAVO_OR_STUDENT_BANKING,
]

export const isFreeForLife = ([subscription]: readonly Subscription[]) =>
  !!subscription?.pricing && FREE_FOR_LIFE_PRICING_TYPES.includes(subscription.pricing.pricingType)

/** The free trial has ended. */
export const isPaying = ([subscription]: readonly Subscription[]) =>
  !!subscription && moment(subscription.trialEndsAt ?? '', moment.ISO_8601).isBefore(moment())
