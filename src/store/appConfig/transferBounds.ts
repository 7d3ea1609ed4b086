import type {TransferLimitsConfig} from './types'

/** What one payment may be. A bound that the configuration lacks binds nothing: the back end checks every sum itself. */
export const transferBounds = ({MIN_SEND_AMOUNT, MAX_SEND_AMOUNT}: TransferLimitsConfig) => ({
  min: MIN_SEND_AMOUNT ?? 0.01,
  max: MAX_SEND_AMOUNT ?? Infinity,
})
