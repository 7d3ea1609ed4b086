import {useAppSelector} from '@/store/hooks'
import {getReferrals} from '@/store/referrals/actions'
import {referralsDataError, referralsDataIsLoading, selectReferralsData} from '@/store/referrals/selectors'
import {useLoadOnOpen} from '@/store/requests/useLoadOnOpen'
import {useNewFailure} from '@/store/requests/useNewFailure'

/** The parent's referral status, fetched each time a screen with it opens. */
export const useReferrals = () => {
  useLoadOnOpen('referrals', getReferrals, {insists: false})
  return {
    referralsData: useAppSelector(selectReferralsData),
    loading: useAppSelector(referralsDataIsLoading),
    error: useNewFailure(referralsDataError),
  }
}
