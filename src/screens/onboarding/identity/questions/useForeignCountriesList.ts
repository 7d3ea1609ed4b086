/*
 * Supplies the foreign countries for the tax question, with an id and a label added to each and
 * the United States first.
 */
import {getKYCTaxForeignCountries, type TaxCountry} from '@/store/parent/kyc'
import {useChoices} from './useChoices'

export interface CountryItem extends TaxCountry {
  id: string
  label: string
}

/** Most who pay taxes abroad do so next door. */
const pushAmericaToTop = (countries: readonly CountryItem[]) => {
  const america = countries.find(({id}) => id === 'US')
  return america ? [america, ...countries.filter(({id}) => id !== 'US')] : [...countries]
}

const parseCountries = (countries: readonly TaxCountry[]) =>
  countries.map((country) => ({...country, id: country.CNTRY_CD, label: country.CNTRY_NM_EN}))

/**
 * Kept outside the hook so that its identity is stable; useChoices fetches anew whenever the
 * function changes.
 */
const getCountries = async () => pushAmericaToTop(parseCountries(await getKYCTaxForeignCountries()))

export const useForeignCountriesList = () => useChoices(getCountries, 'Unable to fetch foreign countries.')
