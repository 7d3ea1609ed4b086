import {backToCardManager} from './backToCardManager'

/** What is said of a new card when nobody knows whether it has been ordered. */
export const cardOrder = {
  deed: 'your order for a new card has been placed',
  another: 'Order another one?',
  place: {name: 'Card Controls', open: backToCardManager},
}
