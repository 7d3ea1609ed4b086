/*
 * Turns a suggestion and its optional details into the parts of an address that the form stores.
 * The street comes from the suggestion, so it is there before the details are; the other parts are
 * looked up by type and stay undefined without them.
 */
import type {AddressComponent, PlaceDetails, PlaceSuggestion} from './places'

export const AddressComponentKeys = {
  CITY: 'locality',
  PROVINCE: 'administrative_area_level_1',
  COUNTRY: 'country',
  POSTAL_CODE: 'postal_code',
} as const

export interface AddressParts {
  primaryAddress?: string
  city?: string
  provinceState?: string
  postalCode?: string
}

export const findAddressComponent = (type: string, components: readonly AddressComponent[] = []) =>
  components.find(({types}) => types.includes(type))

export const extractAddressData = (
  {structured_formatting}: Pick<PlaceSuggestion, 'structured_formatting'>,
  details?: PlaceDetails,
): AddressParts => {
  const find = (type: string) => findAddressComponent(type, details?.address_components)
  // The province takes the short name, such as "ON", and the postal code loses its spaces: "K1A
  // 0B1" becomes "K1A0B1".
  return {
    primaryAddress: structured_formatting.main_text,
    city: find(AddressComponentKeys.CITY)?.long_name,
    provinceState: find(AddressComponentKeys.PROVINCE)?.short_name,
    postalCode: find(AddressComponentKeys.POSTAL_CODE)?.long_name.replace(/\s/g, ''),
  }
}
