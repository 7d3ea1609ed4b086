/*
 * Searches a fixed list of Canadian addresses and gives the details of one of them. A search
 * returns short suggestions with a place_id, and the details are then looked up by that id.
 */
import {notFound} from './Refusal'

interface Place {
  place_id: string
  number: string
  street: string
  city: string
  province: string
  /** The service doesn't know every one. */
  postalCode?: string
}

const PLACES: Place[] = [
  {
    place_id: 'toronto-1',
    number: '290',
    street: 'Bremner Blvd',
    city: 'Toronto',
    province: 'ON',
    postalCode: 'M5V 3L9',
  },
  {
    place_id: 'toronto-2',
    number: '100',
    street: 'Queen St W',
    city: 'Toronto',
    province: 'ON',
    postalCode: 'M5H 2N2',
  },
  {
    place_id: 'montreal-1',
    number: '275',
    street: 'Rue Notre-Dame E',
    city: 'Montréal',
    province: 'QC',
    postalCode: 'H2Y 1C6',
  },
  {
    place_id: 'vancouver-1',
    number: '453',
    street: 'W 12th Ave',
    city: 'Vancouver',
    province: 'BC',
    postalCode: 'V5Y 1V4',
  },
  {
    place_id: 'halifax-1',
    number: '1841',
    street: 'Argyle St',
    city: 'Halifax',
    province: 'NS',
    postalCode: 'B3J 3A5',
  },
  {
    place_id: 'calgary-1',
    number: '800',
    street: 'Macleod Trail SE',
    city: 'Calgary',
    province: 'AB',
    postalCode: 'T2P 2M5',
  },
  {place_id: 'whitehorse-1', number: '2121', street: 'Second Ave', city: 'Whitehorse', province: 'YT'},
]

/**
 * NFD splits an accented letter into the letter and a combining mark, and the marks are dropped:
 * "Montréal" becomes "montreal" and is found with or without the accent.
 */
const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()

export const findPlaces = (input: string) => {
  const words = plain(input)
    .split(/[\s,]+/)
    .filter(Boolean)
  return PLACES.filter(({number, street, city}) => {
    const address = plain(`${number} ${street} ${city}`)
    // Words match as parts of the address, in any order: "290 brem" finds 290 Bremner Blvd. Blank
    // input needs the length check, since every() is true for an empty list and would return all
    // places.
    return words.length > 0 && words.every((word) => address.includes(word))
  }).map(({place_id, number, street, city, province}) => ({
    place_id,
    structured_formatting: {main_text: `${number} ${street}`, secondary_text: `${city}, ${province}, Canada`},
  }))
}

export const placeDetails = (placeId: string) => {
  const place = PLACES.find(({place_id}) => place_id === placeId)
  if (!place) return notFound('place')
  const parts = [
    ['street_number', place.number],
    ['route', place.street],
    ['locality', place.city],
    ['administrative_area_level_1', place.province],
    ['country', 'CA'],
    ['postal_code', place.postalCode],
  ]
  // A place without a postal code, such as whitehorse-1, gets no postal_code component at all
  // rather than one without a name.
  return {
    address_components: parts
      .filter(([, name]) => name)
      .map(([type, name]) => ({long_name: name, short_name: name, types: [type]})),
  }
}
