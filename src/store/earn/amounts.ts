import type Decimal from 'decimal.js'
import {DecimalConstants} from '@/core/DecimalConstants'

/** A missing amount adds nothing: the sums stand on screens that must not fail over one task. */
export const sumAmounts = (amounts: (Decimal.Value | null | undefined)[]) =>
  amounts.reduce((sum: Decimal, amount) => sum.plus(amount ?? 0), DecimalConstants.ZERO)
