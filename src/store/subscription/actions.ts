/*
 * Reads the subscriptions and the active pricings, each as a tracked request whose list reaches
 * the slices as `payload.data`. `requireList` runs inside the tracked function, so an answer that
 * it rejects fails like the request itself.
 */
import {apiClient} from '../http/client'
import {requireList} from '../http/shape'
import {track, wholeFailure, type Outcome} from '../requests/serverAction'
import type {AppThunk} from '../types'
import type {Pricing, Subscription} from './types'

export const getSubscription = (): AppThunk<Promise<Outcome<Subscription[]>>> => (dispatch) =>
  track(
    dispatch,
    {type: 'SUBSCRIPTIONS/GET_SUBSCRIPTIONS', errorOf: wholeFailure},
    async () => requireList<Subscription>((await apiClient.get('/billings')).data),
    (data) => ({payload: {data}}),
  )

export const getActivePricings = (): AppThunk<Promise<Outcome<Pricing[]>>> => (dispatch) =>
  track(
    dispatch,
    {type: 'PRICING/GET_ACTIVE_PRICINGS', errorOf: wholeFailure},
    async () => requireList<Pricing>((await apiClient.get('/pricings/active')).data),
    (data) => ({payload: {data}}),
  )
