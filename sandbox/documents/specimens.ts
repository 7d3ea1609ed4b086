/*
 * Holds the invented people whose data the documents show. The names are derived from the keys of
 * SPECIMENS, so a new entry extends both SpecimenName and isSpecimen.
 */
import type {Day} from '../worlds/days'

/** What is printed on somebody's documents. */
export interface Holder {
  firstName: string
  lastName: string
  dateOfBirth: Day
  licenceNumber: string
  passportNumber: string
  street: string
  unit: string
  city: string
  province: string
  postalCode: string
}

/**
 * Shared by both specimens. It is spread first, so an entry can override a part of it.
 */
const home = {
  street: "12 rue de l'Érable",
  unit: 'App 4',
  city: 'Montréal',
  province: 'QC',
  postalCode: 'H2X1X2',
}

/** Nobody is called so, and nobody lives there. */
export const SPECIMENS = {
  camille: {
    ...home,
    firstName: 'Camille',
    lastName: 'Spécimen',
    dateOfBirth: '1988-04-12',
    licenceNumber: 'S0000-120488-01',
    passportNumber: 'ZZ000001',
  },
  'too-young': {
    ...home,
    firstName: 'Théo',
    lastName: 'Spécimen',
    dateOfBirth: '2012-09-30',
    licenceNumber: 'S0000-300912-02',
    passportNumber: 'ZZ000002',
  },
} satisfies Record<string, Holder>

export type SpecimenName = keyof typeof SPECIMENS

/**
 * Narrows a plain string to a known specimen; inherited keys don't count.
 */
export const isSpecimen = (name: string): name is SpecimenName => Object.hasOwn(SPECIMENS, name)
