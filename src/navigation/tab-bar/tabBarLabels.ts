/**
 * Names the tabs' labels once and derives their union type.
 */
export const TabBarLabels = {
  HOME: 'Home',
  WALLET: 'Wallet',
  SPEND: 'Spend',
  EARN: 'Earn',
  PLAY: 'Play',
} as const

export type TabBarLabel = (typeof TabBarLabels)[keyof typeof TabBarLabels]
