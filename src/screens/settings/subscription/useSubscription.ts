import {useEffect} from 'react'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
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
  const dispatch = useAppDispatch()
  const subscriptionData = useAppSelector(pluckSubscriptionData)
  const loading = useAppSelector(subscriptionDataIsLoading)
  const error = useAppSelector(subscriptionDataError)
  const isUnknown = subscriptionData.length === 0

  useEffect(() => {
    if (isUnknown) void dispatch(getSubscription())
  }, [isUnknown, dispatch])

  return {
    subscriptionData,
    loading,
    error,
    userIsFreeForLife: isFreeForLife(subscriptionData),
    userIsPaying: isPaying(subscriptionData),
  }
}
