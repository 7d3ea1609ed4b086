import Decimal from 'decimal.js'

export const ITEM_HEIGHT = 32
export const ARC_RADIUS = 16
export const MIN_ITEM_WIDTH = 45

export interface ChartEntry {
  amount: Decimal
  color?: string
  label: string
  isLegendHidden?: boolean
}

/** Of the bold face, at the size of the amounts. */
const DIGIT_WIDTH = 7.2
const SIGN_WIDTH = 3.2

const ARC = (Math.PI / 2) * ARC_RADIUS

/** How wide each segment is: every shown one gets room for its round ends, and its share of what is left. */
export const calcWidths = (entries: readonly ChartEntry[], total: Decimal, barWidth: number) => {
  const shares = entries.map(({amount, isLegendHidden}) =>
    isLegendHidden || total.isZero() ? 0 : amount.div(total).toNumber(),
  )
  const first = shares.findIndex((share) => share > 0)
  if (first < 0) return {itemWidths: shares, indexOfFirstWidthGreaterThan0: -1}
  const fixed = shares.map((share, index) => (index === first ? 2 * ARC_RADIUS : share === 0 ? 0 : ARC))
  const rest = barWidth - fixed.reduce((sum, width) => sum + width, 0)
  const itemWidths = shares.map((share, index) => {
    if (share === 0) return 0
    // A later segment begins under the round end of its neighbour.
    return fixed[index] + share * rest + (index === first ? 0 : ARC_RADIUS)
  })
  return {itemWidths, indexOfFirstWidthGreaterThan0: first}
}

/** Whether an amount can be read whole: one without its first digits would be another one. */
export const hasRoomFor = (amount: string, visibleWidth: number) => {
  const signs = amount.replace(/[^.,]/g, '').length
  return visibleWidth > (amount.length - signs) * DIGIT_WIDTH + signs * SIGN_WIDTH
}
