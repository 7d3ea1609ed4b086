import appConfig from '../../app.config'
import {phoneOf} from '../phones'
import type {World} from '../worlds/World'

type Settings = Record<string, string>

/** Every outside service that the sandbox plays; without an origin, for pages of the same one. */
export const playedServices = (origin = ''): Settings => ({
  CLOUDFRONT: `${origin}/pictures`,
  PLACES_URL: `${origin}/places`,
  JIRA_DOMAIN: `${origin}/tracker`,
  SLACK_API: `${origin}/chat/api/`,
  CONTENTFUL_ORIGIN: `${origin}/content`,
  SUPPORT_CHAT_PAGE: `${origin}/support-chat`,
})

/** What the environment says, then what this world says, over addresses of the sandbox itself. */
export const pageSettings = (world: World, origin: string): Settings => {
  const phone = phoneOf(world)
  return {
    ORIGIN: origin,
    PREFIX: `${origin}/`,
    ...playedServices(origin),
    ...appConfig.extra?.settings,
    ...world.settings,
    ...(phone && {PHONE: JSON.stringify(phone)}),
  }
}

/** "<" is written as an escape, so that no value can end the element. */
export const settingsElement = (settings: Settings) => {
  const json = JSON.stringify(settings).replace(/</g, '\\u003c')
  return `<script id="settings" type="application/json">${json}</script>`
}
