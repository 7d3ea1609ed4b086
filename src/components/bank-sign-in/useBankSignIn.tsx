import {useRef, useState} from 'react'
import {Config} from '@/core/config/Config'
import {useIsStillShown} from '@/routing/screen'
import type {PageChange} from '@/platform/webView'
import {apiClient} from '@/store/http/client'
import {path} from '@/core/format/path'
import {AuthWebViewModal} from './AuthWebViewModal'

/** What the parent signs in to the bank for. */
const CookieMode = {kyc: 'kyc', funding: 'funding'} as const
type CookieMode = keyof typeof CookieMode

const createBrowserCookie = async (cookieMode: CookieMode) =>
  (await apiClient.post<{id: string}>('/browser-cookie/user-cookie', {cookieMode})).data

/** Opened in a web view, this page leads to the bank's sign-in. */
const getWebviewAuthURL = (id: string) =>
  (Config.ORIGIN ?? '').replace(/\/$/, '') + path`/browser-cookie/user-cookie/${id}`

/** The page to which the bank returns. A report that names a kind of navigation only announces it. */
const isSignInOver = ({url, navigationType}: PageChange) => url.includes('vql-login') && !navigationType

/**
 * The bank's sign-in above the current screen, which draws `sheet` anywhere. Every `signIn` ends once: with true on the
 * bank's last page, with false when the sheet was closed or its screen left before. It throws when there is no page to
 * open.
 */
export const useBankSignIn = (mode: CookieMode) => {
  const isStillShown = useIsStillShown()
  const [authURL, setAuthURL] = useState('')
  const finish = useRef<((isSignedIn: boolean) => void) | undefined>(undefined)

  const signIn = async () => {
    const {id} = await createBrowserCookie(mode)
    if (!isStillShown()) return false
    setAuthURL(getWebviewAuthURL(id))
    return new Promise<boolean>((resolve) => {
      finish.current = resolve
    })
  }

  const end = (isSignedIn: boolean) => {
    setAuthURL('')
    finish.current?.(isSignedIn)
    finish.current = undefined
  }

  const sheet = (
    <AuthWebViewModal
      authURL={authURL}
      isVisible={authURL !== ''}
      toggleAuthWebViewModal={() => end(false)}
      onNavigationChange={async (page) => {
        if (isSignInOver(page)) end(true)
      }}
    />
  )

  return {signIn, sheet}
}
