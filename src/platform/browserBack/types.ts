/**
 * Gives the application a browser's back button. Whoever hears the phone's back button is asked first, then
 * `leaveScreen`, which says whether there was a screen to leave; the page is left when there was none.
 * Does nothing on a phone. Returns the end.
 */
export type HoldBrowserBack = (leaveScreen: () => boolean) => () => void
