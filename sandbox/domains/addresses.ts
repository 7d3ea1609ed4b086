/*
 * Keeps members' postal addresses in the world's list. addAddress checks and appends, and never
 * replaces, so earlier addresses stay and the last one of a member is the newest, which
 * mailingAddressOf relies on.
 */
import type {World} from '../worlds/World'
import {optionalText, text, type Input} from './input'
import type {Member} from './members'
import {refuse} from './Refusal'

export interface Address {
  addressId: string
  memberId: string
  primaryAddress: string
  secondaryAddress?: string
  city: string
  provinceState: string
  postalCode: string
  mailing: boolean
  active: boolean
  fromVQL: boolean
  confirmedAt?: string
  createdAt: string
  updatedAt: string
}

/**
 * Keeps the order of the world's list, oldest first; empty when the member has none.
 */
export const addressesOf = (world: World, member: Member) =>
  world.addresses.filter(({memberId}) => memberId === member.memberId)

/** Where mail goes: the newest address. */
export const mailingAddressOf = (world: World, member: Member) => addressesOf(world, member).at(-1)

/**
 * Small letters and a missing blank are accepted, but one form is stored: "h2x1x2" becomes "H2X
 * 1X2", from its first three and last three characters. A refusal throws before anything is added
 * to the list.
 */
export const addAddress = (world: World, {memberId}: Member, input: Input): Address => {
  const postalCode = text(input, 'postalCode').toUpperCase()
  if (!/^[A-Z]\d[A-Z] ?\d[A-Z]\d$/.test(postalCode)) {
    return refuse({type: 'INVALID_POSTAL_CODE', message: 'This is not a Canadian postal code.'})
  }
  const now = world.timestamp()
  const address: Address = {
    addressId: world.newId('address'),
    memberId,
    primaryAddress: text(input, 'primaryAddress'),
    secondaryAddress: optionalText(input, 'secondaryAddress'),
    city: text(input, 'city'),
    provinceState: text(input, 'provinceState'),
    postalCode: `${postalCode.slice(0, 3)} ${postalCode.slice(-3)}`,
    mailing: input.mailing === true,
    active: true,
    fromVQL: input.fromVQL === true,
    confirmedAt: now,
    createdAt: now,
    updatedAt: now,
  }
  world.addresses.push(address)
  return address
}
