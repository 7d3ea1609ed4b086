import type Decimal from 'decimal.js'
import {DecimalConstants} from '@/core/DecimalConstants'
import {readSum} from '@/core/format/money'

/** An amount that is missing or can't be read adds nothing: the sums stand on screens that must not fail over one task. */
export const sumAmounts = (amounts: (Decimal.Value | null | undefined)[]) =>
  amounts.reduce((sum: Decimal, amount) => sum.plus(readSum(amount) ?? 0), DecimalConstants.ZERO)
