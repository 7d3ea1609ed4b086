/**
 * Holds the English messages about locked cards: one for each card alone, naming the other as
 * still usable, and one for both.
 */
export const childHome = {
  messages: {
    physicalCardLocked: 'Your physical card has been locked, but you can continue to use your digital card.',
    digitalCardLocked: 'Your digital card has been locked, but you can continue to use your physical card.',
    allCardLocked:
      'Your card(s) have been locked and you cannot use them for purchases or receive any money.',
  },
}
