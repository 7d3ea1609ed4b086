import {apiClient} from '../http/client'
import {track, wholeFailure, type Outcome} from '../requests/serverAction'
import type {AppThunk} from '../types'
import type {Pricing, Subscription} from './types'

const load =
  <Data>(type: string, endpoint: string) =>
  (): AppThunk<Promise<Outcome<Data>>> =>
  (dispatch) =>
    track(
      dispatch,
      {type, errorOf: wholeFailure},
      async () => (await apiClient.get<Data>(endpoint)).data,
      (data) => ({payload: {data}}),
    )

export const getSubscription = load<Subscription[]>('SUBSCRIPTIONS/GET_SUBSCRIPTIONS', '/billings')
export const getActivePricings = load<Pricing[]>('PRICING/GET_ACTIVE_PRICINGS', '/pricings/active')
