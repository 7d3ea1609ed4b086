/**
 * Holds the English wording for shared modals, cards and the screens for ordering a physical card.
 * `main` is a single text in `confirmExitModal` but a list of paragraphs in the card order's
 * groups, so the two can't be read alike. Names in double braces, such as `{{sensorType}}`, are
 * filled in when a text is used and must keep their spelling. `RichText` would split the delivery
 * time off as a span tagged `bold`, drawn plainly if no element is given for that tag. `\n` stands
 * for a line break within a text, and `lockCardErrorModal` words its message separately for parent
 * and child.
 */
export const components = {
  genericErrorModal: {
    title: 'Uh oh!',
    body: 'Looks like something went wrong.\nPlease try again.',
  },
  confirmExitModal: {
    title: 'Are you sure you want to leave?',
    main: 'Any changes won’t be saved.',
  },
  physicalCardOrderReview: {
    title: 'Review your Details',
    main: [
      "Your child's new card will be sent to the below address.",
      'Please confirm your mailing address and place the order.',
    ],
    secondaryTitle: 'Mailing Address',
    primaryCta: 'Confirm and Order New Card',
    secondaryCta: 'Edit Mailing Address',
  },
  physicalCardOrderSuccessfulScreen: {
    title: 'Order Successful',
    main: [
      'Your order for a new physical card has been successfully recieved.',
      'You should recieve the card by mail in <bold>5 to 7 business days.</bold>',
    ],
    cta: 'Back to Card Controls',
  },
  physicalCardLock: {
    title: 'Lock Physical Card',
    cta: 'Lock and Continue',
  },
  lockCardErrorModal: {
    title: 'Lock Card failed',
    parentMain: 'We couldn’t lock your child’s card(s)',
    childMain: 'We couldn’t lock your card(s)',
    primaryCta: 'Try Again',
    secondaryCta: 'Contact Support',
  },
  biometricModal: {
    title: 'Would you like to enable {{sensorType}}?',
    body: 'By enabling {{sensorType}} now, you will be able to use it the next time you log in.',
  },
  biometricExceptionModal: {
    title: '{{sensorType}} login disabled',
    body: 'It looks like there’s been a change to your {{sensorType}} settings on your device. For your security, we’ve disabled {{sensorType}} and you’ll be required to sign in with your password.  \n\nWould you like to re-enable {{sensorType}}? ',
  },
  biometricOfflineModal: {
    title: '{{sensorType}} login disabled',
    body: 'You have disabled {{sensorType}} on your device. Please go to your device’s Settings to update your permissions.',
    gotoSettings: 'Go to Settings',
  },
  childNotSignedInCard: {
    title: 'CHILD ACCOUNT NOT ACTIVATED YET',
    body: 'Invite your child and activate their Zunto account by having them sign in so you can see them spend with their Smart Card.',
  },
}
