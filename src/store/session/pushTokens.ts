import {captureException} from '@/core/tracking/breadcrumbs'
import {push} from '@/platform/push'
import {orNothing} from './inTime'

/** An iPhone that can't reach the push service never says so. */
const LONGEST_WAIT = 3000

/** A sign-in goes on without push tokens. */
const readToken = (read: () => Promise<string | null>) =>
  orNothing(read, LONGEST_WAIT, 'The push service gave no token in time')

/** The push token, when the person allows notices. */
export const getToken = () => readToken(async () => ((await push.hasPermission()) ? push.getToken() : null))
export const getAPNSToken = () => readToken(push.getApnsToken)

export const requestNotificationPermissionIfNotEnabled = async () => {
  try {
    if (!(await push.hasPermission())) await push.requestPermission()
  } catch (failure) {
    captureException(failure)
    throw failure
  }
}
