/*
 * Hands out the store's active prices both as a list and by type, together with the loading and
 * error state of their request.
 */
import {useAppSelector} from '@/store/hooks'
import {useLoadOnOpen} from '@/store/requests/useLoadOnOpen'
import {useNewFailure} from '@/store/requests/useNewFailure'
import {getActivePricings} from '@/store/subscription/actions'
import {pricingDataError, pricingDataIsLoading, selectActivePricingData} from '@/store/subscription/selectors'
import type {PricingType} from '@/store/subscription/types'

/** The active prices, fetched when they aren't known yet. */
export const useActivePricings = () => {
  const pricingData = useAppSelector(selectActivePricingData)
  useLoadOnOpen(pricingData.length === 0 ? 'pricings' : '', getActivePricings, {insists: false})

  // Takes the first price of a type. A type that the list lacks gives `undefined`, as every type
  // does while the list is empty.
  const ofType = (type: PricingType) => pricingData.find(({pricingType}) => pricingType === type)
  return {
    pricingData,
    loading: useAppSelector(pricingDataIsLoading),
    error: useNewFailure(pricingDataError),
    grandfathered: ofType('GRANDFATHERED'),
    vql: ofType('VQL'),
    ofi: ofType('OFI'),
    tavo: ofType('TAVO_OR_STUDENT_BANKING'),
  }
}
