export const PricingTypeEnum = {
  GRANDFATHERED: 'GRANDFATHERED',
  VQL: 'VQL',
  OFI: 'OFI',
  TAVO_OR_STUDENT_BANKING: 'TAVO_OR_STUDENT_BANKING',
} as const
export type PricingType = keyof typeof PricingTypeEnum

export interface Subscription {
  pricing: {pricingType: PricingType; price: number | string}
  trialEndsAt?: string
}

export interface Pricing {
  pricingType: PricingType
  price: number | string
  trialDays: number
}
