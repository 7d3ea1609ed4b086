/**
 * Holds the text for confirming an email address with a passcode. The length of 4 digits is stated
 * in both description and codeValidation.mustBeDigits, and the 5-minute life in expireDescription;
 * these are words only, so they must be changed along with the rules that enforce them. The two
 * limit screens differ by cause: tooManyAttempts is for wrong entries, overResendLimit for
 * repeated requests for a new code.
 */
export const otpActivation = {
  title: 'VERIFY YOUR\nEMAIL',
  description: 'Enter the 4-digit passcode we sent to your email to finish email verification.',
  resendDescription: 'Didn’t receive a code?',
  resendLink: 'Resend code.',
  resendSuccess: 'We’ve sent a new code to your email.',
  resendError: 'We were not able to send a new code to your email. Please try again or contact support.',
  unknownError: 'Something went wrong. Please try again or contact support.',
  expireDescription: 'Passcode will expire in 5 minutes.',
  wrongCodeMessage: 'Sorry, you’ve entered the wrong code. Please try again.',
  codeExpiredMessage: 'Your code has expired.',
  codeExpiredResendLink: 'Resend new code.',
  openEmailButton: 'Open Email',
  tooManyAttempts: {
    title: 'TOO MANY INCORRECT PASSCODES',
    description:
      'Sorry! You’ve exceeded the number of attempts to enter a correct passcode.  Please connect with us so we can continue with your application.',
    button: 'Connect With Us',
  },
  overResendLimit: {
    title: 'TOO MANY CODES SENT',
    description:
      'Sorry! You’ve exceeded the number of attempts to resend new code. Please connect with us so we can continue with your application.',
    button: 'Connect With Us',
  },
  codeValidation: {
    required: 'Code is required.',
    mustBeDigits: 'Code must be 4 digits.',
  },
}
