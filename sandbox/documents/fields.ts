/*
 * Turns a holder into the text of the two bar codes and back again. Writer and reader of the
 * licence share the LICENCE table, so a code changed there changes for both; the passport pair
 * shares only the order of its lines. Both readers give undefined for a text of another kind.
 */
import type {Holder} from './specimens'

/** What North American licences call their fields. */
const LICENCE = {
  lastName: 'DCS',
  firstName: 'DAC',
  dateOfBirth: 'DBB',
  licenceNumber: 'DAQ',
  street: 'DAG',
  unit: 'DAH',
  city: 'DAI',
  province: 'DAJ',
  postalCode: 'DAK',
} as const

const COUNTRY = 'DCGCAN'

/** The text of the bar code on a licence's back. */
export const writeLicence = (holder: Holder): string => {
  const fields = Object.entries(LICENCE).map(([name, code]) => {
    const value = holder[name as keyof typeof LICENCE]
    return `${code}${name === 'dateOfBirth' ? value.replace(/-/g, '') : value}`
  })
  const licence = `DL${[...fields, COUNTRY].join('\n')}\r`
  // The header's length, where the licence part begins: 9 characters up to the blank after ANSI,
  // 12 digits, DL, and two numbers of 4 digits make 31. Changing the header means counting again.
  const offset = 31
  const length = String(licence.length).padStart(4, '0')
  return `@\n\u001e\rANSI 604428090001DL${String(offset).padStart(4, '0')}${length}${licence}`
}

/**
 * Turns 19880412 into 1988-04-12. Any other text stays as it is, and a missing one becomes empty.
 */
const readDay = (text = '') => text.replace(/^(\d{4})(\d{2})(\d{2})$/, '$1-$2-$3')

/** Nothing when it is no licence. */
export const readLicence = (text: string): Partial<Holder> | undefined => {
  // The `s` flag lets the last group run across line breaks. The eight digits are offset and
  // length, which are skipped, not checked.
  const [, licence] = /^@\n.*?ANSI \d{6}.*?DL\d{8}DL(.*)/s.exec(text) ?? []
  if (!licence) return undefined
  const values = new Map(licence.split(/[\n\r]+/).map((line) => [line.slice(0, 3), line.slice(3).trim()]))
  const holder = Object.fromEntries(Object.entries(LICENCE).map(([name, code]) => [name, values.get(code)]))
  return {...holder, dateOfBirth: readDay(values.get(LICENCE.dateOfBirth))}
}

/** The code beside the photograph of a passport: number, names and birthday. */
export const writePassport = ({passportNumber, lastName, firstName, dateOfBirth}: Holder) =>
  ['P<CAN', passportNumber, lastName, firstName, dateOfBirth].join('\n')

export const readPassport = (text: string): Partial<Holder> | undefined => {
  // The order must be that of writePassport; lines that are missing come out as undefined.
  const [kind, passportNumber, lastName, firstName, dateOfBirth] = text.split('\n')
  return kind === 'P<CAN' ? {passportNumber, lastName, firstName, dateOfBirth} : undefined
}
