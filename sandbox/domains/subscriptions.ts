/*
 * Works out what a member pays and handles referral and promo codes. Applying a code records an
 * open referral; completing it later posts the bonuses and closes it. How many friends somebody
 * has brought is counted from the completed referrals each time, not stored.
 */
import type {World} from '../worlds/World'
import {findCard} from './cards'
import {text, type Input} from './input'
import type {Member} from './members'
import {toMoney, type Cents} from './money'
import {notFound, refuse} from './Refusal'
import {post} from './transactions'

export interface Pricing {
  pricingType: 'GRANDFATHERED' | 'VQL' | 'OFI' | 'TAVO_OR_STUDENT_BANKING'
  price: Cents
  trialDays: number
}

export const defaultPricings: Pricing[] = [
  {pricingType: 'VQL', price: 2_99, trialDays: 90},
  {pricingType: 'OFI', price: 4_99, trialDays: 90},
  {pricingType: 'TAVO_OR_STUDENT_BANKING', price: 0, trialDays: 0},
]

/** Somebody who joined with another parent's code, or with a promo code of ours. */
export interface Referral {
  /**
   * Undefined when a promo code was used instead of a member's code.
   */
  referrerId?: string
  accepterId: string
  /** The newcomer has a child and money in the wallet: both get their bonus. */
  isComplete: boolean
}

const NEWCOMER_BONUS = 10_00
/** For the first 2 friends, for the next 4, for the rest. */
const referrerBonus = (count: number): Cents =>
  count < 2 ? 10_00 : count < 6 ? 20_00 : count < 16 ? 30_00 : 0
const PROMO_CODES = ['WELCOME10']

export const pricings = (world: World) =>
  world.pricings.map(({price, ...pricing}) => ({...pricing, price: toMoney(price)}))

/** Whoever has proved who they are with a document has another bank. The trial runs from the day of sign-up. */
export const billings = (world: World, {createdAt, kyc, idv}: Member) => {
  const isOfi = !kyc && idv.some(({isValid}) => isValid)
  const own = isOfi && world.pricings.find(({pricingType}) => pricingType === 'OFI')
  // Whoever isn't OFI gets the first entry, so the order of world.pricings matters. With the
  // defaults that is VQL at 2.99.
  const {pricingType, price, trialDays} = own || world.pricings[0]
  const trialEndsAt = new Date(Date.parse(createdAt) + trialDays * 86_400_000).toISOString()
  return [{pricing: {pricingType, price: toMoney(price)}, trialEndsAt}]
}

/**
 * Letters outside A to Z are dropped and the id's digits padded to three: "Zoé" with an id whose
 * only digit is 7 gets ZO007.
 */
const referralCodeOf = ({firstName, memberId}: Member) =>
  `${firstName.toUpperCase().replace(/[^A-Z]/g, '')}${memberId.replace(/\D/g, '').padStart(3, '0')}`

const countReferred = (world: World, referrerId: string | undefined) =>
  world.referrals.filter((referral) => referral.isComplete && referral.referrerId === referrerId).length

export const referralStatus = (world: World, member: Member) => {
  const joined = world.referrals.find(({accepterId}) => accepterId === member.memberId)
  return {
    referralCode: referralCodeOf(member),
    totalNumberReferred: countReferred(world, member.memberId),
    accepterReferralStatus: joined && (joined.isComplete ? 'REFERRED_COMPLETE' : 'REFERRED_PENDING_CRITERIA'),
  }
}

export const applyPromoCode = (world: World, accepter: Member, input: Input) => {
  const code = text(input, 'promoCode').trim().toUpperCase()
  // Leaves out the accepter, so one's own code counts as invalid.
  const referrer = world.members.find((member) => member !== accepter && referralCodeOf(member) === code)
  if (!referrer && !PROMO_CODES.includes(code)) return refuse({errorReason: 'INVALID_CODE'})
  // One referral per newcomer, open or complete. The code is checked first, so a wrong one is
  // reported as INVALID_CODE even to somebody who has used another.
  if (world.referrals.some(({accepterId}) => accepterId === accepter.memberId)) {
    return refuse({errorReason: 'ALREADY_USED'})
  }
  world.referrals.push({referrerId: referrer?.memberId, accepterId: accepter.memberId, isComplete: false})
}

/** The oldest referral that is still open meets its criteria. */
export const completeReferral = (world: World) => {
  const referral = world.referrals.find(({isComplete}) => !isComplete)
  if (!referral) return notFound('open referral')
  // Passes over a missing referrer, a member without a card and a bonus of 0, and the referral is
  // completed all the same.
  const reward = (memberId: string | undefined, bonus: Cents) => {
    const member = world.members.find((each) => each.memberId === memberId)
    if (member && bonus > 0 && findCard(world, member)) {
      post(world, member, 'PROMO_CODE', bonus, 'Referral bonus')
    }
  }
  // Counts the friends completed before this one, so isComplete may only be set afterwards. With 2
  // done, the third brings 20.00; set too early, the second would already do so. From 16 on the
  // referrer gets nothing.
  reward(referral.referrerId, referrerBonus(countReferred(world, referral.referrerId)))
  reward(referral.accepterId, NEWCOMER_BONUS)
  referral.isComplete = true
}
