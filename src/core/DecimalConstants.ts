/*
 * Shares one decimal zero; Decimal values are immutable, so no caller can change it.
 */
import Decimal from 'decimal.js'

export const DecimalConstants = {ZERO: new Decimal(0)}
