import {defaultErrorContent} from './defaultErrorContent'
import type {ErrorModalContent} from './types'

/** Without a line. A browser couldn't fetch a page's own picture then. */
export const notSent: ErrorModalContent = {
  ...defaultErrorContent.serviceUnavailable,
  body: 'We couldn’t reach Zunto, so nothing has been sent. Please check your connection and try again.',
}
