/**
 * Describes pricings and subscriptions; `PricingType` is derived from the names here, so a new one
 * is added in this object alone.
 */
export const PricingTypeEnum = {
  GRANDFATHERED: 'GRANDFATHERED',
  VQL: 'VQL',
  OFI: 'OFI',
  TAVO_OR_STUDENT_BANKING: 'TAVO_OR_STUDENT_BANKING',
} as const
export type PricingType = keyof typeof PricingTypeEnum

/** How often a pricing is charged. */
export const ChargeTypeEnum = {NEVER: 'NEVER', MONTHLY: 'MONTHLY', ANNUALLY: 'ANNUALLY'} as const

export interface Subscription {
  /**
   * The price may come as a number or as text.
   */
  pricing?: {pricingType: PricingType; price: number | string} | null
  trialEndsAt?: string
}

export interface Pricing {
  pricingType: PricingType
  price: number | string
  trialDays: number
}
