/**
 * Carries the copy for entering a child's birth date and for offering a physical card. The two
 * Android messages share their first two sentences, and androidInfoMessage adds that the physical
 * card is still to come, so a change to the shared part belongs in both. The childName placeholder
 * appears in the title, the checkbox and its accessibility label but not in the message, and its
 * spelling must match the value passed in.
 */
export const inviteAChild = {
  dOBInputCard: {
    datepicker: {
      label: 'Date of Birth',
      placeholder: "Enter your child's date of birth",
    },
    infoMessage:
      'Please note that Apple restricts Apple IDs of less than 13 year olds from adding their card to Apple Wallet.',
    androidInfoMessage:
      'Kids on Android and iOS can use their Smart Card online. Kids on iOS with an Apple ID of 13+ can use Apple Pay in-store. Physical card coming out soon!',
    androidInfoPhysicalCardMessage:
      'Kids on Android and iOS can use their Smart Card online. Kids on iOS with an Apple ID of 13+ can use Apple Pay in-store.',
  },
  requestPhysicalCard: {
    title: 'Give {{childName}} the physical Zunto Smart Card',
    message:
      'Once your kid signs up, they can instantly make everyday purchases with their digital card. They’ll also get a physical card in the mail, free of charge.',
    checkBox: 'Send {{childName}} a physical Zunto Smart Card',
    checkBoxAccessibilityLabel: 'Check to send {{childName}} a Zunto physical card',
  },
}
