import type {HeaderParams} from '@/routing/headerParams'

/** A header that shows its title row: the back element and, where asked for, a close element. */
export const titled = (headerTitle?: string, more?: HeaderParams): HeaderParams => ({
  showHeaderTitleContent: true,
  showWalletContent: false,
  ...(headerTitle !== undefined && {headerTitle}),
  ...more,
})

export const noBack: HeaderParams = {showTitlePrimaryElement: false}
export const withClose: HeaderParams = {showTitleSecondaryElement: true}
