import {onWindowEvent} from '../browser/windowEvents'
import type {Links} from './types'

/** With an address, or a page of our own server. */
const WEB_PAGE = /^(https?:|\/)/i
const OTHER_APPLICATION = /^(mailto|tel|sms):/i

export const links: Links = {
  /** Leaves the address bar: the link may carry a secret, and a reload must not follow it again. */
  async takeInitial() {
    const {href, pathname} = window.location
    if (pathname === '/') return null
    window.history.replaceState(null, '', '/')
    return href
  },
  subscribe: (listener) => onWindowEvent('zunto:link', listener),
  canOpen: async (url) => WEB_PAGE.test(url) || OTHER_APPLICATION.test(url),
  async open(url) {
    if (WEB_PAGE.test(url)) window.open(url, '_blank', 'noopener')
    else if (OTHER_APPLICATION.test(url)) window.location.assign(url)
    else throw new Error('No application opens this link')
  },
  /** A page can't open the browser's settings. */
  openSettings: async () => {},
}
