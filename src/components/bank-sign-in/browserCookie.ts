import {Config} from '@/core/config/Config'
import {apiClient} from '@/store/http/client'
import {path} from '@/store/http/path'

/** What the parent signs in to the bank for. */
export const CookieMode = {kyc: 'kyc', funding: 'funding'} as const
export type CookieMode = keyof typeof CookieMode

export const createBrowserCookie = async (cookieMode: CookieMode) =>
  (await apiClient.post<{id: string}>('/browser-cookie/user-cookie', {cookieMode})).data

/** Opened in a web view, this page leads to the bank's sign-in. */
export const getWebviewAuthURL = (id: string) =>
  (Config.ORIGIN ?? '').replace(/\/$/, '') + path`/browser-cookie/user-cookie/${id}`
