/*
 * Takes a parent from identity check to customer. Either readBankProfile fills kyc after a bank
 * sign-in, or a valid entry in the parent's idv list stands for it; onboardParent accepts one or
 * the other, depending on isByBank. Then it stores the addresses, marks one for mail and sets the
 * registration status.
 */
import type {World} from '../worlds/World'
import {addAddress, type Address} from './addresses'
import {requireBankSignIn} from './bankSignIn'
import type {Input} from './input'
import {requireParent, type Member} from './members'
import {refuse} from './Refusal'

export const OCCUPATIONS: Record<string, string> = {
  '001': 'Accounting and finance',
  '012': 'Construction and trades',
  '025': 'Education',
  '030': 'Attaché',
  '037': 'Health care',
  '048': 'Hospitality',
  '054': 'Owner of a business',
  '056': 'Information technology',
  '063': 'Public service',
  '071': 'Retail and sales',
  '085': 'Student',
  '092': 'Retired',
  '099': 'Other',
}

export const TAX_COUNTRIES = [
  ['FR', 'France'],
  ['DE', 'Germany'],
  ['HK', 'Hong Kong'],
  ['IN', 'India'],
  ['MX', 'Mexico'],
  ['PH', 'Philippines'],
  ['GB', 'United Kingdom'],
  ['US', 'United States'],
].map(([CNTRY_CD, CNTRY_NM_EN]) => ({CNTRY_CD, CNTRY_NM_EN}))

const HOME = {
  primaryAddress: '48 Rue Sherbrooke O',
  secondaryAddress: 'Apt 5',
  city: 'Montréal',
  provinceState: 'QC',
  postalCode: 'H2X 1X2',
}

/** Takes over what the bank knows about the member. */
export const readBankProfile = (world: World, caller: Member) => {
  const parent = requireParent(caller)
  requireBankSignIn(world, parent, 'kyc')
  // A date that is there already wins, and kyc copies the result, so both hold the same one.
  parent.dateOfBirth ||= '1986-03-09'
  parent.kyc = {
    firstName: parent.firstName,
    lastName: parent.lastName,
    dateOfBirth: parent.dateOfBirth,
    occupation: {occupationCode: '025', occupationShortDescription: OCCUPATIONS['025'], jobTitle: 'Teacher'},
    address: addAddress(world, parent, {...HOME, fromVQL: true}),
    mailingAddress: null,
  }
  return {onboardingDeepLink: 'onboarding'}
}

/**
 * Gives undefined when there is no first address line, which lets the caller choose between
 * refusing and falling back.
 */
const keepAddress = (world: World, parent: Member, given: unknown): Address | undefined => {
  const address = given as (Input & Partial<Address>) | undefined
  if (!address?.primaryAddress) return undefined
  // Looked up before the new address is added, so a match can only be an earlier one.
  const known = world.addresses.find(({addressId}) => addressId === address.addressId)
  // What the parent has corrected counts, not what the bank knew.
  const corrected = addAddress(world, parent, address)
  // The old entry is switched off, not removed.
  if (known) known.active = false
  return corrected
}

/** The last step: the parent becomes a customer. */
export const onboardParent = (world: World, caller: Member, input: Input, isByBank: boolean) => {
  const parent = requireParent(caller)
  // The search covers this parent's own checks, so the idvId of somebody else's doesn't count.
  const isVerified = isByBank
    ? parent.kyc
    : parent.idv.some(({idvId, isValid}) => isValid && idvId === input.idvId)
  if (!isVerified) return refuse({message: 'The identity has not been verified.'}, 403)
  // Comes before the first keepAddress, so that a refusal here leaves the addresses untouched.
  if (!input.occupation || !input.taxation) return refuse({message: 'Occupation and taxation are missing.'})
  const home = keepAddress(world, parent, input.address)
  if (!home) return refuse({message: 'The address is missing.'})
  // An address that was taken back is sent, too, but without its date, and perhaps half typed.
  const {confirmedAt} = (input.mailingAddress ?? {}) as Partial<Address>
  // Without a date or a first line the home address serves for mail too; mailing and home are then
  // the same object.
  const mailing = (confirmedAt && keepAddress(world, parent, input.mailingAddress)) || home
  mailing.mailing = true
  parent.registrationStatus = 'onboarded'
  return {memberId: parent.memberId, registrationStatus: parent.registrationStatus}
}
