import {randomUUID} from 'node:crypto'
import type {World} from '../worlds/World'
import {text, type Input} from './input'
import type {Member} from './members'
import {notFound, refuse} from './Refusal'

/** One visit to the bank's own pages. */
export interface BankSignIn {
  id: string
  memberId: string
  cookieMode: string
  /** Whom the bank has recognised; empty before. */
  customer?: string
}

/** Signing in at the bank under one of these names gives that refusal; any other name is the member's own. */
export const BANK_REFUSALS: Record<string, string[]> = {
  funding: ['ACCOUNT_DOES_NOT_MATCH_KYC', 'NO_ELIGIBLE_ACCOUNTS'],
  kyc: [
    'MISSING_INFORMATION',
    'NON_CANADIAN_ADDRESS',
    'AGE_REQUIREMENT_NOT_MET',
    'EXISTING_ACCOUNT',
    'MAX_USER_LIMIT_REACHED',
  ],
}

export const startBankSignIn = (world: World, {memberId}: Member, input: Input): BankSignIn => {
  const cookieMode = text(input, 'cookieMode')
  if (!BANK_REFUSALS[cookieMode]) return refuse({message: 'Unknown cookie mode.'}, 400)
  const signIn = {id: randomUUID(), memberId, cookieMode}
  world.bankSignIns.push(signIn)
  return signIn
}

export const findBankSignIn = (world: World, id: string): BankSignIn =>
  world.bankSignIns.find((signIn) => signIn.id === id) ?? notFound('sign-in')

export const passBankSignIn = (world: World, id: string, customer: string) => {
  findBankSignIn(world, id).customer = customer.trim() || 'client'
}

/** Holds only after the newest sign-in of that kind was carried through. */
export const requireBankSignIn = (world: World, {memberId}: Member, cookieMode: string) => {
  const signIn = world.bankSignIns.findLast(
    (each) => each.memberId === memberId && each.cookieMode === cookieMode,
  )
  if (!signIn?.customer) return refuse({type: 'NOT_SIGNED_IN'}, 403)
  const type = BANK_REFUSALS[cookieMode].find((each) => each === signIn.customer)
  if (type) refuse({type})
}
