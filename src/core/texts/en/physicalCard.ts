/*
 * Gathers the copy for a physical card's life: announcement, address confirmation, ordering,
 * activation, replacement and loss reports, along with the digital-card steps that run beside
 * them. Entries are grouped by screen or modal, and the caller picks the group for the current
 * step. All of it is fixed text except the support contact, which comes from the shared
 * supportPhoneLink and is built into one message as the module loads, so that contact detail is
 * kept in a single place.
 */
import {supportPhoneLink} from '../supportPhoneLink'

/**
 * The type of main varies: some screens hold one string, others an array of paragraphs in reading
 * order, three in confirmMailingAddressModal and two in orderPhysicalCard. A caller that maps over
 * main would fail on a plain string, so changing the form means changing its reader too. In
 * manageCardScreen the key ordered displays INACTIVE, meaning the key and the visible status
 * differ. Delivery time appears both there and in confirmPhysicalCardScreen, so keep 5-7 days the
 * same in each. The lost-card text locks the physical card and leaves the digital one usable,
 * while lockCardScreen says the reverse.
 */
export const physicalCard = {
  comingSoon: {
    title: 'The Zunto physical card is coming soon',
    mainCopy:
      'We’ll be launching our physical card soon! By confirming your mailing address now you’ll receive your kids’ cards as soon as they’re ready – at no extra cost!',
    ctaButton: 'Confirm Mailing Address',
  },
  isHereCard: {
    title: 'The physical Zunto Card is now available!',
    mainCopy: "Go to <bold>Manage Card</bold> to order or activate your child's physical card.",
  },
  nickNameEditScreen: {
    nickNameLabel: 'Nickname (optional)',
    nickNamePlaceholder: 'Enter your nickname here',
    saveButton: 'Save',
  },
  confirmMailingAddressModal: {
    title: 'Physical Card for In-store Purchases ',
    main: [
      'With the physical card, your child can make purchases in store, providing hands-on, real world practice. If they have an iOS device they can also use Apple Pay.',
      'Zunto is all about security, so there are no card numbers or CVV on the physical card. You can find that information in the app.',
      'Please confirm your mailing address to receive your kids’ physical cards - at no extra cost. We’ll notify you when they are being shipped.',
    ],
    mailingAddress: 'Mailing Address',
    confirmCta: 'Confirm Mailing Address',
    editCta: 'Edit Mailing Address',
  },
  mailingAddressConfirmed: {
    title: 'Thanks for confirming your address',
    main: 'We’ll let you know when your child’s card is being shipped. If your address changes, you can update it by going to <bold>Settings → Profile</bold> in the Zunto app.',
    dismissCta: 'Dismiss',
  },
  manageCardScreen: {
    screenTitle: '{{name}} Zunto Card',
    cardControlsTitle: 'CARD CONTROLS',
    active: 'ACTIVE',
    cancelled: 'CANCELLED',
    frozen: 'FROZEN',
    ordered: 'INACTIVE',
    locked: 'LOCKED',
    digital: 'Digital Card',
    physical: 'Physical Card',
    mailedTo: 'Mailed To',
    delivery: 'Expect delivery in <bold>5-7 business days</bold>',
    activateCta: 'Activate Card',
    newPhysicalCardActivationNotice:
      'Once the new card is activated the existing physical card will no longer work. ',
  },
  orderPhysicalCard: {
    title: 'Physical Card',
    main: [
      'With a Zunto physical card, your child can make purchases in store, providing hands-on, real-world practice.',
      'Order a physical card today – at no cost!',
    ],
    cta: 'Order Physical Card',
  },
  orderPhysicalCardScreen: {
    screenTitle: 'Order Physical Card',
    title: 'Physical Card for In-store purchases',
    main: 'Please confirm your mailing address to receive your child’s physical card – at no extra cost!',
    mailingAddress: 'Mailing Address',
    confirmAndOrderCta: 'Confirm & Order',
    mailAddressCta: 'Edit Mailing Address',
  },
  cardControlContextMenu: {
    requestNewCard: 'Request a New Card',
    reportUnauthorizedTransaction: 'Report Unauthorized Transaction(s)',
  },
  cardTypeSelectionScreen: {
    title: 'Select a Card',
    physical: 'Physical Card',
    digital: 'Digital Card',
  },
  physicalCardReasonSelectionScreen: {
    title: 'Does your child still have their physical card?',
    damaged: 'Yes, but their physical card is no longer working',
    lost: 'No, their physical card has been lost or stolen',
  },
  physicalCardDamagedInfoScreen: {
    title: 'Replace Physical Card',
    main: "Your child can still use their digital card, if it's active.",
    cta: 'Continue',
  },
  confirmPhysicalCardScreen: {
    title: 'Order Successful',
    main: 'You have successfully placed the order for your child’s physical card. You should receive the card by mail in <bold>5 to 7 business days.</bold>',
    backToCardControlCta: 'Back to Card Controls ',
  },
  physicalCardLostorStolenInfoScreen: {
    main: [
      'Since your child is no longer in posession of their physical card, we are going to first lock that card for security reasons.',
      "Your child can continue to use their digital card if it's active.",
    ],
  },
  missingCardDateScreen: {
    title: 'When did the card go missing?',
    cta: 'Next',
    datepicker: 'Select date',
  },
  lockCardScreen: {
    title: 'Lock Card',
    main: [
      'We are going to first lock their digital card for security reasons.',
      'Your child can still use their physical card if it’s active.',
    ],
    cta: 'Lock and Continue',
  },
  digitalCardReplaceConfirmation: {
    title: 'Order Successful',
    main: [
      'Your new digital card was successfully issued and is ready for use.',
      'If your child uses Apple wallet, then remind them to add the new card details to their Wallet.',
    ],
    cta: 'Back to Card Controls',
  },
  reportTransactionsLockCards: {
    title: "Lock your Child's Card(s)",
    main: "For security reasons, we must first lock your child's card(s).",
    cta: 'Lock and Continue',
  },
  reportTransactionsContactSupport: {
    title: 'Contact Support',
    cta: 'Go to Card Controls',
    main: `Please contact us at ${supportPhoneLink} to report any unauthorized transactions.`,
  },
}
