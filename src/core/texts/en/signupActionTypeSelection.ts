/**
 * Supplies the question and two answers that split sign-up into parent and child paths.
 */
export const signupActionTypeSelection = {
  accountTypeQuestion: 'Are you a parent or child?',
  parentCta: "I'm a Parent",
  childCta: "I'm a Child",
}
