/**
 * Words for adding money to the Wallet from a bank account, grouped by step from login to success.
 * The blanks at the edges of from and amountConfirm belong to the texts, which are pieces to stand
 * beside a value, not whole sentences.
 */
export const vqlAddFunds = {
  loginCard: {
    title: 'Add Funds with your VQL Bank Account',
    body: " Once you've added funds to your Wallet, you can set allowance and send money to your children.",
  },
  accountSelection: {
    title: 'Please select an account that you would like to connect with Zunto.',
  },
  amountSelection: {
    title: 'Selected account',
    subTitle: 'How much would you like to add to your Wallet?',
  },
  confirmTransaction: {
    title: 'Confirm Transaction',
    from: 'From: ',
    amountConfirm: ' to my Wallet',
    buttonLabel: 'Add Funds to Wallet',
  },
  addFundsSuccess: {
    title: 'Awesome',
    body: 'Money has been added to your Wallet.',
    transactionNote:
      'Note: this transaction will appear in your VQL account as "Prepaid Purchase / ACHAT C. Payee" or "PPCPUR/ACHCPP".',
    buttonLabel: 'Back to Home',
  },
}
