import {useEffect} from 'react'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {getActivePricings} from '@/store/subscription/actions'
import {pricingDataError, pricingDataIsLoading, selectActivePricingData} from '@/store/subscription/selectors'
import type {PricingType} from '@/store/subscription/types'

/** The active prices, fetched when they aren't known yet. */
export const useActivePricings = () => {
  const dispatch = useAppDispatch()
  const pricingData = useAppSelector(selectActivePricingData)
  const loading = useAppSelector(pricingDataIsLoading)
  const error = useAppSelector(pricingDataError)
  const isUnknown = pricingData.length === 0

  useEffect(() => {
    if (isUnknown) void dispatch(getActivePricings())
  }, [isUnknown, dispatch])

  const ofType = (type: PricingType) => pricingData.find(({pricingType}) => pricingType === type)
  return {
    pricingData,
    loading,
    error,
    grandfathered: ofType('GRANDFATHERED'),
    vql: ofType('VQL'),
    ofi: ofType('OFI'),
    tavo: ofType('TAVO_OR_STUDENT_BANKING'),
  }
}
