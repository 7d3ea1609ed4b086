/*
 * Sends the passcode requests and turns their outcome into a value, so that callers compare
 * reasons instead of catching errors.
 */
import {apiClient} from '@/store/http/client'
import {RequestFailure} from '@/store/http/RequestFailure'

/**
 * These are compared with the `message` in the body of a refusal, so they must match the back
 * end's text exactly.
 */
export const OTP_CODE_NOT_VALID_MESSAGE = 'OTP_CODE_NOT_VALID'
export const OTP_CODE_EXPIRED_MESSAGE = 'OTP_CODE_EXPIRED'
export const OTP_OVER_RESEND_LIMIT_MESSAGE = 'OTP_OVER_RESEND_LIMIT'
export {MAX_TIMES_ALLOWED_TO_OTP_EXCEEDED_MESSAGE} from '../sign-in/describeLoginError'

/** Undefined when the back end agrees, else its reason, or an empty text when it gives none. */
const refusalOf = async (call: Promise<unknown>) => {
  try {
    await call
    return undefined
  } catch (failure) {
    const body = failure instanceof RequestFailure ? failure.response?.data : undefined
    // `Object` turns null or undefined into an empty object, so a failure without a body doesn't
    // throw here and ends as the empty text.
    const {message} = Object(body) as {message?: unknown}
    return typeof message === 'string' ? message : ''
  }
}

export const submitOTPCode = (code: number) => refusalOf(apiClient.post('/otp/activate', {code}))
export const resendOTPCode = () => refusalOf(apiClient.post('/otp/regenerate'))
