import {moment} from '@/core/format/dates'
import {selectErroredSelectorByActionType, selectLoadingSelectorByActionTypes} from '../requests/selectors'
import type {RootState} from '../types'
import {PricingTypeEnum, type PricingType, type Subscription} from './types'

const call = (type: string) => {
  const start = [`${type}_START`]
  return {
    isLoading: (state: RootState) => selectLoadingSelectorByActionTypes(state, start),
    error: (state: RootState) => selectErroredSelectorByActionType(state, `${type}_ERROR`),
  }
}

const subscriptions = call('SUBSCRIPTIONS/GET_SUBSCRIPTIONS')
export const pluckSubscriptionData = (state: RootState) => state.subscription
export const subscriptionDataIsLoading = subscriptions.isLoading
export const subscriptionDataError = subscriptions.error

const activePricings = call('PRICING/GET_ACTIVE_PRICINGS')
export const selectActivePricingData = (state: RootState) => state.pricings
export const pricingDataIsLoading = activePricings.isLoading
export const pricingDataError = activePricings.error

export const FREE_FOR_LIFE_PRICING_TYPES: readonly PricingType[] = [
  PricingTypeEnum.GRANDFATHERED,
  PricingTypeEnum.TAVO_OR_STUDENT_BANKING,
]

export const isFreeForLife = ([subscription]: readonly Subscription[]) =>
  !!subscription && FREE_FOR_LIFE_PRICING_TYPES.includes(subscription.pricing.pricingType)

/** The free trial has ended. */
export const isPaying = ([subscription]: readonly Subscription[]) =>
  !!subscription?.trialEndsAt && moment(subscription.trialEndsAt).isBefore(moment())
