import {captureException} from '@/core/tracking/breadcrumbs'
import {push} from '@/platform/push'

/** A sign-in goes on without push tokens. */
const orNothing = async (read: () => Promise<string | null>) => {
  try {
    return await read()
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
