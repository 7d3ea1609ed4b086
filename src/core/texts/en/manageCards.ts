/**
 * Covers card activation and the notices shown once a child's cards are locked. A wrong code has
 * two texts: body for an ordinary retry and body2 for when one try is left. Nothing here counts
 * attempts, so the caller picks between them and moves on to lockedActivationCode. Values stored
 * as arrays are separate passages in reading order; in the two report messages the first says what
 * happened and the second gives the choices, so swapping them would put the remedy before the
 * cause.
 */
export const manageCards = {
  activateCard: {
    headerTitle: 'Activate Card',
    title: 'Enter the 4-digit Activation Code',
    paragraph: 'You can find your activation code on the paper your card is affixed to.',
    errorModals: {
      incorrectActivationCode: {
        title: 'Incorrect Activation Code',
        body: 'The activation code entered is incorrect. Please try again.',
        body2:
          'The activation code entered is incorrect. You have one more try. Please check the code carefully before entering.',
      },
      lockedActivationCode: {
        body: [
          'Due to multiple incorrect entries, the online card activation process is now locked.',
          'Please contact support for help.',
        ],
      },
    },
  },
  activateCardConfirmation: {
    title: 'Activation Successful',
    paragraph:
      'Your child’s physical card is now active. You can learn more about the physical card by visiting our website.',
    cta: 'Back to Home',
  },
  messages: {
    allCardsAreLocked:
      'Your child’s cards are locked. You won’t be able to send money and they won’t be able to make purchases until you unlock them.',
    childReportedUnauthorizedTransaction: [
      'Your child has reported an unauthorized transaction. For the safety of their account we have locked their card(s).',
      'You can either unlock the card(s) or request a new one.',
    ],
    childReportedCardLostOrStolen: [
      'Your child has reported their card as lost or stolen. For security reasons we have locked their card(s).',
      'You can either unlock the card or request a new one.',
    ],
    cta: 'Order a New Physical Card',
  },
}
