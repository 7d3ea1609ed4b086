/*
 * Holds the English wording for a child's card: locking it, reporting it lost or stolen, and
 * reporting transactions. Most groups serve one screen, with a header, a title and a button's text
 * in `cta`; where `main` occurs it is a list of paragraphs, whose order is the reading order.
 */
import {supportPhoneLink} from '../supportPhoneLink'

/**
 * Two kinds of placeholder meet here. `supportPhoneLink` is put in once, when the module loads,
 * whereas names in double braces are filled in when the text is used. The `<0>` tags mark spans
 * for styling, so a changed wording has to keep both tags and names.
 */
export const childCard = {
  inviteMessage: 'Invitation to <0>{{childEmail}}</0> sent on <0>{{childInvitedDate}}</0>',
  childReportTransactionsLockCards: {
    headerTitle: 'Report Transactions',
    title: 'Lock your Card(s)',
    main: [
      'For security reasons, we must first lock your card(s).',
      'Once locked you won’t be able to use your card(s) until this issue is resolved.',
    ],
    cta: 'Lock and Continue',
  },
  reportTransactionsContactSupport: {
    headerTitle: 'Contact Support',
    title: 'Contact Support',
    main: [
      'We’ve successfully locked your cards for your account safety.',
      `Please contact us at ${supportPhoneLink} to report unauthorized transactions.`,
    ],
    cta: 'Back to Home',
  },
  lostOrStolenLockCards: {
    headerTitle: 'Card is lost/stolen',
    title: 'Lock Physical Card',
    main: [
      'We are going to first lock your physical card for security reasons.',
      'You can continue to use your digital card, if it’s active.',
    ],
    cta: 'Lock and Continue',
  },
  lostOrStolenDate: {
    headerTitle: 'Card is lost/stolen',
    title: 'When did the card go missing?',
    datePickerArialabel: 'Date card went missing',
    datePickerPlaceHolder: 'Select date',
    cta: 'Next',
  },
  lostOrStolenConfirmation: {
    headerTitle: 'Card is lost/stolen',
    title: 'Your Physical Card is Locked ',
    main: [
      'Your physical card is now locked.',
      'We have notified your parent and they can order a new card for you.',
      'If you have found your card, then ask your parent to unlock your card.',
    ],
    cta: 'Back to Home',
  },
  cardTypeSelection: {
    headerTitle: 'Card Controls',
    lostOrStolen: 'Report physical card as lost/stolen',
    unauthorizedTransactions: 'Report unauthorized transaction(s)',
  },
}
