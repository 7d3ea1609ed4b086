import type {World} from '../worlds/World'
import {findCard} from './cards'
import {text, type Input} from './input'
import type {Member} from './members'
import {toMoney, type Cents} from './money'
import {refuse} from './Refusal'
import {post} from './transactions'

export interface Pricing {
  pricingType: 'GRANDFATHERED' | 'VQL' | 'OFI' | 'TAVO_OR_STUDENT_BANKING'
  price: Cents
  trialDays: number
}

export const defaultPricings: Pricing[] = [
  {pricingType: 'VQL', price: 2_99, trialDays: 90},
  {pricingType: 'OFI', price: 4_99, trialDays: 30},
  {pricingType: 'TAVO_OR_STUDENT_BANKING', price: 0, trialDays: 0},
]

const REFERRAL_BONUS = 10_00
const PROMO_CODES = ['WELCOME10']

export const pricings = (world: World) =>
  world.pricings.map(({price, ...pricing}) => ({...pricing, price: toMoney(price)}))

/** The trial runs from the day of sign-up. */
export const billings = (world: World, {createdAt}: Member) => {
  const [{pricingType, price, trialDays}] = world.pricings
  const trialEndsAt = new Date(Date.parse(createdAt) + trialDays * 86_400_000).toISOString()
  return [{pricing: {pricingType, price: toMoney(price)}, trialEndsAt}]
}

const referralCodeOf = ({firstName, memberId}: Member) =>
  `${firstName.toUpperCase().replace(/[^A-Z]/g, '')}${memberId.replace(/\D/g, '').padStart(3, '0')}`

export const referralStatus = (world: World, member: Member) => ({
  referralCode: referralCodeOf(member),
  totalNumberReferred: world.referrals.filter(({referrerId}) => referrerId === member.memberId).length,
  accepterReferralStatus: world.referrals.some(({accepterId}) => accepterId === member.memberId)
    ? 'REFERRED_PENDING_CRITERIA'
    : undefined,
})

export const applyPromoCode = (world: World, accepter: Member, input: Input) => {
  const code = text(input, 'promoCode').trim().toUpperCase()
  const referrer = world.members.find((member) => member !== accepter && referralCodeOf(member) === code)
  if (!referrer && !PROMO_CODES.includes(code)) return refuse({errorReason: 'INVALID_CODE'})
  if (world.referrals.some(({accepterId}) => accepterId === accepter.memberId)) {
    return refuse({errorReason: 'ALREADY_USED'})
  }
  world.referrals.push({referrerId: referrer?.memberId, accepterId: accepter.memberId})
}

/** The friend has met the criteria: both get their bonus. */
export const completeReferral = (world: World) => {
  const referral = world.referrals.shift()
  for (const id of [referral?.referrerId, referral?.accepterId]) {
    const member = world.members.find(({memberId}) => memberId === id)
    if (member && findCard(world, member)) post(world, member, 'PROMO_CODE', REFERRAL_BONUS, 'Referral bonus')
  }
}
