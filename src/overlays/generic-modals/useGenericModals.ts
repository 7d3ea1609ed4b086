/**
 * Does nothing: it keeps no state and returns undefined.
 */
export const useGenericModals = () => {}
