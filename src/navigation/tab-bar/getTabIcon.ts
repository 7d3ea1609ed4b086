/*
 * Finds the icon's name for a tab's label. An unknown label is logged and gives undefined, so
 * callers must manage without an icon.
 */
import type {TabBarLabel} from './tabBarLabels'

const icons = {
  Home: 'IconHomeTab',
  Wallet: 'IconWalletTab',
  Spend: 'IconSpendTab',
  Earn: 'IconEarnTab',
  Play: 'IconPlayTab',
} as const satisfies Record<TabBarLabel, string>

export const getTabIcon = (label: string) => {
  if (Object.hasOwn(icons, label)) return icons[label as TabBarLabel]
  console.error('Unknown Tab Selected, unable to retrieve tab icon.')
  return undefined
}
