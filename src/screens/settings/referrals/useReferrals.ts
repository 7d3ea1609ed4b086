import {getReferrals} from '@/store/referrals/actions'
import {selectReferralsData} from '@/store/referrals/selectors'
import {useAppSelector} from '@/store/hooks'
import {useLoadOnOpen} from '@/store/requests/useLoadOnOpen'

/** The parent's referral status, fetched each time a screen with it opens; `stage` is that of this very screen. */
export const useReferrals = () => {
  const {stage} = useLoadOnOpen('referrals', getReferrals, {insists: false})
  return {referralsData: useAppSelector(selectReferralsData), stage}
}
