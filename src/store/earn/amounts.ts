import type Decimal from 'decimal.js'
import {DecimalConstants} from '@/core/DecimalConstants'

export const sumAmounts = (amounts: Decimal.Value[]) =>
  amounts.reduce((sum: Decimal, amount) => sum.plus(amount), DecimalConstants.ZERO)
