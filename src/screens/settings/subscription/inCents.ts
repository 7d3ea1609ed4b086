import type {Pricing} from '@/store/subscription/types'

/** The back end writes some prices as numbers, which lose their last zero. */
export const inCents = (price: Pricing['price'] = '') =>
  typeof price === 'number' ? price.toFixed(2) : price
