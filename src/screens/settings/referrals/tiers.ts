/** A year's most new members; they earn exactly the year's most cash. */
const MOST_REFERRED = 16

export const hasReferredMost = (referred = 0) => referred >= MOST_REFERRED

/** The text for somebody who has brought this many new members. */
export const tierTextOf = (referred = 0) => {
  if (hasReferredMost(referred)) return 'referSeeDetails.maximumReferrls'
  if (referred > 6) return 'referSeeDetails.tier3Details'
  return referred > 2 ? 'referSeeDetails.tier2Details' : 'referSeeDetails.tier1Details'
}

export interface ReferralTier {
  title: 'tierOne' | 'tierTwo' | 'tierThree'
  /** Pairs of circles. */
  amount: number
  /** Any but 0 fills them. */
  fullfiled: number
  /** Dollars for each new member. */
  price: number
}

export const TIERS: readonly ReferralTier[] = [
  {title: 'tierOne', amount: 1, fullfiled: 2, price: 10},
  {title: 'tierTwo', amount: 2, fullfiled: 4, price: 20},
  {title: 'tierThree', amount: 5, fullfiled: 0, price: 30},
]
