/**
 * Holds the English wording for a child's wallet, including the password prompt and the empty
 * transaction list.
 */
export const childWallet = {
  seeCardDetailsBtn: 'See card details',
  lockMessage: 'Your card has been locked by your parent.',
  passwordInputLabel: 'Enter your password',
  passwordInputPlaceholder: 'Enter your Zunto Password',
  transactionListEmptyMessage: 'No transactions yet',
}
