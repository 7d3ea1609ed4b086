import {apiClient} from '../http/client'

/** Whether the bank's profile of whoever signed in there will do. */
export const validateVQLAccountUsedToKYC = async () =>
  (await apiClient.post<{onboardingDeepLink?: string}>('/funding/kyc')).data

/** Labels by their code. */
export const getKYCOccupations = async () =>
  (await apiClient.get<Record<string, string>>('/funding/kyc/occupations')).data

export interface TaxCountry {
  CNTRY_CD: string
  CNTRY_NM_EN: string
}

export const getKYCTaxForeignCountries = async () =>
  (await apiClient.get<TaxCountry[]>('/funding/kyc/tax-foreign-countries')).data
