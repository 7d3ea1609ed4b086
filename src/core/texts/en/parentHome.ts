/**
 * Supplies the notices and referral teasers for a parent's home screen. Only childCardLocked takes
 * a childName; the two report notices instead wrap Manage Card in hyperlink tags, which the
 * renderer has to turn into navigation. The teaser amounts repeat figures from the referral copy,
 * so they change together.
 */
export const parentHome = {
  messages: {
    childHasntSignedUp:
      'Looks like your child hasn’t signed in yet. You can only send money, set allowance and tasks after they’ve signed in to Zunto.',
    childCardLocked:
      "{{childName}}'s card is locked. They will no longer be able to make purchases or receive funds.",
    childReportedCardLostStolen:
      'Your child has reported their card as lost or stolen. For security reasons we have locked their card(s). Go to <hyperlink>Manage Card</hyperlink> for next steps.',
    childReportUnauthorizedTransaction:
      'Your child has reported an unauthorized transaction. For security reasons we have locked their card(s). Go to <hyperlink>Manage Card</hyperlink> for next steps.',
  },
  earnTen: 'Earn $10',
  earnUpToFourHundred: 'Earn up to $400',
}
