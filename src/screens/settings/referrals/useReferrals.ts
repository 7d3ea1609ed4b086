import {useEffect} from 'react'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {getReferrals} from '@/store/referrals/actions'
import {referralsDataError, referralsDataIsLoading, selectReferralsData} from '@/store/referrals/selectors'

/** The parent's referral status, fetched each time a screen with it opens. */
export const useReferrals = () => {
  const dispatch = useAppDispatch()
  useEffect(() => void dispatch(getReferrals()), [dispatch])
  return {
    referralsData: useAppSelector(selectReferralsData),
    loading: useAppSelector(referralsDataIsLoading),
    error: useAppSelector(referralsDataError),
  }
}
