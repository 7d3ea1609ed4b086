/**
 * Explains sign-up, the free trial and the monthly fees. The raised ¹ and ² point to footnote1 and
 * footnote2, so text and note must change together. Prices and days are placeholders; the dollar
 * sign before the braces is plain text, so a vqlPrice of 3 gives $3/month. When the group is read
 * whole, placeholders without a value stay in.
 */
export const whatToExpect = {
  screen: {
    header: 'Welcome to Zunto',
    gettingStarted:
      'Getting started with Zunto is simple! Open an account now to qualify for a {{freeTrialDays}}-day free trial.¹',
    whatToExpectSteps: ['Create Your Account', 'Verify It’s You', 'Add Funds', 'Invite Your Child'],
    feesInfo:
      'Zunto subscription fees are ${{vqlPrice}}/month for VQL clients and ${{ofiPrice}}/month for non-VQL Clients. You can cancel anytime.²',
    learnMore: 'Learn More.',
    footnote2:
      'VQL Client means an individual who holds at least one personal deposit account with VQL Bank (excluding savings accounts and U.S. dollar accounts) or a personal VQL Bank credit card.',
    footnote1:
      'The {{freeTrialDays}}-day free trial offer is activated on the date of completion of the Zunto account registration process. After your free trial offer ends, a monthly subscription fee of ${{ofiPrice}} (${{vqlPrice}} for VQL Clients) will be taken out of your Zunto Wallet. You can cancel any time by contacting Zunto. Zunto reserves the right to cancel, modify or withdraw this offer at any time.',
  },
}
