/** For a view: takes what is covered or leaving from keyboards and screen readers. */
export const inert = (isInert: boolean): object => ({inert: isInert, 'aria-hidden': isInert})
