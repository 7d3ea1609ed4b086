/*
 * Supplies the occupations for a selector, sorted by name. The back end's map from code to name
 * becomes a list, without the codes that have no name, and useChoices handles loading and retries.
 */
import {compareTexts} from '@/store/members/order'
import {getKYCOccupations} from '@/store/parent/kyc'
import {useChoices} from './useChoices'

export interface OccupationItem {
  code: string
  id: string
  label: string
}

const getOccupations = async () =>
  Object.entries(await getKYCOccupations())
    .filter(([, label]) => label)
    .map(([code, label]): OccupationItem => ({code, id: code, label}))
    .sort((one, other) => compareTexts(one.label, other.label))

export const useOccupationList = () => useChoices(getOccupations, 'Unable to fetch occupations.')
