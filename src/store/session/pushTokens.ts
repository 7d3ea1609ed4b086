import {captureException} from '@/core/tracking/breadcrumbs'
import {push} from '@/platform/push'
import {inTime} from './inTime'

/** An iPhone that can't reach the push service never says so. */
const LONGEST_WAIT = 3000

/** A sign-in goes on without push tokens. */
const orNothing = async (read: () => Promise<string | null>) => {
  try {
    return await inTime(read(), LONGEST_WAIT, 'The push service gave no token in time')
  } catch (failure) {
    captureException(failure)
    return null
  }
}

/** The push token, when the person allows notices. */
export const getToken = () => orNothing(async () => ((await push.hasPermission()) ? push.getToken() : null))
export const getAPNSToken = () => orNothing(push.getApnsToken)

export const requestNotificationPermissionIfNotEnabled = async () => {
  try {
    if (!(await push.hasPermission())) await push.requestPermission()
  } catch (failure) {
    captureException(failure)
    throw failure
  }
}
