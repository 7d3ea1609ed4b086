import {useRef, useState} from 'react'
import {useIsStillShown} from '@/navigation/screen'
import type {PageChange} from '@/platform/webView'
import {AuthWebViewModal} from './AuthWebViewModal'
import {createBrowserCookie, getWebviewAuthURL, type CookieMode} from './browserCookie'

/** The page to which the bank returns. A report that names a kind of navigation only announces it. */
const isSignInOver = ({url, navigationType}: PageChange) => url.includes('vql-login') && !navigationType

/**
 * The bank's sign-in above the current screen, which draws `sheet` anywhere. Every `signIn` ends once: with true on the
 * bank's last page, with false when the sheet was closed or its screen left before. It throws when there is no page to
 * open.
 */
export const useBankSignIn = (mode: CookieMode, isPageShowing?: boolean) => {
  const isStillShown = useIsStillShown(isPageShowing)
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
