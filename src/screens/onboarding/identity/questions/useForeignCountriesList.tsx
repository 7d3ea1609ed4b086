/*
 * Fetches the foreign countries when the component mounts and returns them with the United States
 * first. The list is empty until the answer comes, and stays so after a failure, which opens an
 * error modal.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {getKYCTaxForeignCountries, type TaxCountry} from '@/store/parent/kyc'

export interface CountryItem extends TaxCountry {
  id: string
  label: string
}

/** Most who pay taxes abroad do so next door. */
export const pushAmericaToTop = (countries: readonly CountryItem[]) => {
  const america = countries.find(({id}) => id === 'US')
  return america ? [america, ...countries.filter(({id}) => id !== 'US')] : [...countries]
}

const parseCountries = (countries: readonly TaxCountry[]) =>
  countries.map((country) => ({...country, id: country.CNTRY_CD, label: country.CNTRY_NM_EN}))

export const useForeignCountriesList = () => {
  const [countries, setCountries] = useState<CountryItem[]>([])
  const {openModal} = useModalSlot()
  // As an effect event it uses the current openModal without being a dependency, so the effect
  // below can keep its empty list and not fetch again.
  const tell = useEffectEvent(() =>
    openModal({
      name: 'Unable to fetch foreign countries.',
      component: <ErrorModal {...defaultErrorContent.uhoh} />,
    }),
  )

  useEffect(() => {
    // Cleared on unmount, after which neither the answer nor a failure has any effect.
    let isWanted = true
    getKYCTaxForeignCountries().then(
      (answer) => isWanted && setCountries(pushAmericaToTop(parseCountries(answer))),
      () => isWanted && tell(),
    )
    return () => {
      isWanted = false
    }
  }, [])
  return countries
}
