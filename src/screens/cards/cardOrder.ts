import {backToCardManager} from './backToCardManager'

/** What is said of a new card when nobody knows whether it has been ordered. The store tells of its failures. */
export const cardOrder = {
  ordered: {
    what: 'order for a new card',
    isDone: 'has been placed',
    another: 'Order another one?',
    place: 'Card Controls',
  },
  onBack: backToCardManager,
}
