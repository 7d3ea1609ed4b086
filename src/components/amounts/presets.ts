/**
 * Button labels for sums of money; each list ends with the typed choice.
 */
export const CUSTOM_TEXT = 'Custom'
export const smallAmounts = ['$5', '$10', '$15', '$20', '$50', CUSTOM_TEXT]
export const largeAmounts = ['$10', '$20', '$30', '$40', '$50', CUSTOM_TEXT]
export const AddFundsAmounts = ['$50', '$100', '$200', '$300', '$500', CUSTOM_TEXT]
