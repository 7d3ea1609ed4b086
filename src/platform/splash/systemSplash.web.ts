/**
 * Does nothing, as a browser's page has no system splash to hide.
 */
export const hideSystemSplash = () => {}
