/**
 * Takes no props and draws nothing.
 */
export const MailingAddressConfirmedModal = () => null
