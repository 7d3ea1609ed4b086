import {useEffect} from 'react'
import {links} from '@/platform/links'
import {followLink, isStillWelcoming, type LinkTarget} from './linkTarget'

let heldLink: Promise<LinkTarget | null> | undefined

/** Takes the link that started the application; at once, since a browser shows it in its address bar until then. */
export const holdStartLink = () => {
  heldLink ??= links.takeInitial()
}

/** Follows a link now. During the older welcome it waits for the screens that come after it. */
export const receiveLink = (link: LinkTarget) => {
  if (isStillWelcoming()) heldLink = Promise.resolve(link)
  else followLink(link)
}

/** Follows the held link, once, as soon as the signed-out stack stands. */
export const useHeldLink = (isSignedOutStackShown: boolean) => {
  useEffect(() => {
    if (!isSignedOutStackShown) return
    const follow = async () => {
      const link = await heldLink
      heldLink = Promise.resolve(null)
      if (link) followLink(link)
    }
    void follow()
  }, [isSignedOutStackShown])
}
