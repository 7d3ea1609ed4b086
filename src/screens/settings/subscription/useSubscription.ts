/*
 * Joins the subscription in the store with the loading and error state of its request. Both flags
 * are worked out from the very list that is returned, on each render, so they can't lag behind it.
 */
import {useAppSelector} from '@/store/hooks'
import {useLoadOnOpen} from '@/store/requests/useLoadOnOpen'
import {useNewFailure} from '@/store/requests/useNewFailure'
import {getSubscription} from '@/store/subscription/actions'
import {
  isFreeForLife,
  isPaying,
  pluckSubscriptionData,
  subscriptionDataError,
  subscriptionDataIsLoading,
} from '@/store/subscription/selectors'

/** The member's subscription, fetched when it isn't known yet. */
export const useSubscription = () => {
  const subscriptionData = useAppSelector(pluckSubscriptionData)
  useLoadOnOpen(subscriptionData.length === 0 ? 'subscription' : '', getSubscription, {insists: false})
  return {
    subscriptionData,
    loading: useAppSelector(subscriptionDataIsLoading),
    error: useNewFailure(subscriptionDataError),
    userIsFreeForLife: isFreeForLife(subscriptionData),
    userIsPaying: isPaying(subscriptionData),
  }
}
