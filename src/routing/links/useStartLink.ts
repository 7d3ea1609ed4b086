import {createContext, useContext, useEffect} from 'react'
import {links} from '@/platform/links'
import {followLink, type LinkTarget} from './linkTarget'

/** Whether the first request for the server's configuration has ended, well or badly. */
export const ConfigurationEndedContext = createContext(false)

let startLink: Promise<LinkTarget | null> | undefined

/** Taken at once, since a browser shows it in its address bar until then. */
export const holdStartLink = () => {
  startLink ??= links.takeInitial()
}

/** For a link that comes so early that it fares like the one that started the application. */
export const holdLink = (link: LinkTarget) => {
  startLink = Promise.resolve(link)
}

/**
 * Follows the link that started the application, once. The configuration may still bring another generation of
 * the signed-out stack, which would start afresh and lose the link's screen, so the link waits for it.
 */
export const useStartLink = (isSignedOutStackShown: boolean) => {
  const isReady = useContext(ConfigurationEndedContext) && isSignedOutStackShown
  useEffect(() => {
    if (!isReady) return
    const follow = async () => {
      const link = await startLink
      startLink = Promise.resolve(null)
      if (link) followLink(link)
    }
    void follow()
  }, [isReady])
}
