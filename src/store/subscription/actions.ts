import {apiClient} from '../http/client'
import {requireList} from '../http/shape'
import {track, wholeFailure, type Outcome} from '../requests/serverAction'
import type {AppThunk} from '../types'
import type {Pricing, Subscription} from './types'

const load =
  <Item extends object>(type: string, endpoint: string) =>
  (): AppThunk<Promise<Outcome<Item[]>>> =>
  (dispatch) =>
    track(
      dispatch,
      {type, errorOf: wholeFailure},
      async () => requireList<Item>((await apiClient.get(endpoint)).data),
      (data) => ({payload: {data}}),
    )

export const getSubscription = load<Subscription>('SUBSCRIPTIONS/GET_SUBSCRIPTIONS', '/billings')
export const getActivePricings = load<Pricing>('PRICING/GET_ACTIVE_PRICINGS', '/pricings/active')
