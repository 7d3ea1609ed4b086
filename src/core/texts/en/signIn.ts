/*
 * Provides sign-in failure messages, separating a correctable login error from a blocked account
 * that needs support.
 */
import {Config} from '@/core/config/Config'

/**
 * The support address is fixed into the blacklisted text when the module loads.
 */
export const signIn = {
  errorMessage: {
    loginFail:
      'Please review your email and password and ensure they are entered correctly. You may get locked out if you have too many failed attempts.',
    blacklisted: `Please contact us at ${Config.SUPPORT_EMAIL} for further assistance.`,
  },
}
