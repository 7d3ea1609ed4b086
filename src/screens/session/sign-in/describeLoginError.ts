import type {RequestAction} from '@/store/requests/types'

export const BLACKLISTED_LOGIN_FAIL_MESSAGE = 'LOCKED_UNKNOWN'
export const MAX_TIMES_ALLOWED_TO_OTP_EXCEEDED_MESSAGE = 'OTP_UNKNOWN_ERROR'

type LoginError = 'locked' | 'tooManyPasscodes' | 'refused' | 'unknown'

/** Why a sign-in failed, from the back end's answer: its body carries the status that counts. */
export const describeLoginError = (failure?: RequestAction): LoginError | undefined => {
  if (!failure) return undefined
  const {statusCode, message} = Object(failure.error) as {statusCode?: number; message?: string}
  if (statusCode !== 403) return 'unknown'
  if (message === BLACKLISTED_LOGIN_FAIL_MESSAGE) return 'locked'
  if (message === MAX_TIMES_ALLOWED_TO_OTP_EXCEEDED_MESSAGE) return 'tooManyPasscodes'
  return 'refused'
}
