/**
 * Returns undefined without calling another hook or keeping any state.
 */
export const useGenericModals = () => {}
