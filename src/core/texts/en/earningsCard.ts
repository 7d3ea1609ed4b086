/**
 * Holds the labels for an earnings summary, plus two wordings of one payout failure: the child is
 * sent to a parent, while the parent is told the cause and the manual way to pay.
 */
export const earningsCard = {
  potentialEarnings: 'Potential Earnings',
  totalEarnings: 'Total Earnings',
  allowance: 'Allowance',
  completedTasks: 'Completed Tasks',
  incompleteTasks: 'Incomplete Tasks',
  childPayoutFailureMessage: "Looks like you didn't receive your weekly pay. Please talk to your parent.",
  parentPayoutFailureMessage:
    'Your payout has failed due to lack of funds in your Wallet. You can still send money manually using the "Send Money" button from Home.',
}
