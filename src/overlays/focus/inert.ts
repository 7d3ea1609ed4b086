/**
 * For a view: takes what is covered or leaving from keyboards and screen readers. It stays a view of its own
 * throughout, or a phone would move all that it holds to another parent and back.
 */
export const inert = (isInert: boolean): object => ({
  inert: isInert,
  'aria-hidden': isInert,
  collapsable: false,
})
