/**
 * Supplies the English copy for a parent's sign-up, grouped by step: login details, marketing
 * consent, then personal details. Error texts sit beside the label of the field they belong to,
 * and isMatching holds the message for passwords that differ, not for a match. The \n in a title
 * forces a line break, and the Link tag pair in the marketing message marks the words that the
 * renderer must turn into a link, so both tags have to survive an edit.
 */
export const createParentAccount = {
  createYourAccount: {
    title: 'CREATE\nLOGIN',
    email: {
      label: 'Email',
      isTakenError: 'This email is already in use.',
      isEmailError: 'Please enter a valid email address.',
      disclaimer: 'Your verification will be sent to this address.',
    },
    password: {
      label: 'Create Password',
      isComplexEnoughError: 'Password must meet complexity requirements.',
    },
    confirmPassword: {
      label: 'Re-enter Your Password',
      isMatching: 'The passwords do not match. Please check and enter your password again.',
    },
  },
  marketingPreferences: {
    title: 'KEEP ME IN THE LOOP!',
    message:
      "We'll send you exclusive offers and other marketing messages from <Link>Zunto</Link>. If you need a break, you can unsubscribe at anytime.",
    buttonText: 'Allow',
  },
  personalInformation: {
    title: 'PERSONAL\nINFORMATION',
    firstName: {
      label: 'First Name',
      placeholder: 'Enter your legal first name here',
    },
    lastName: {
      label: 'Last Name',
      placeholder: 'Enter your legal last name here',
    },
    nickName: {
      label: 'Nickname (Optional)',
    },
    nextButton: {
      text: 'Next',
    },
  },
}
