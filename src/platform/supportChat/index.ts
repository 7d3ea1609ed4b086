import {Platform} from 'react-native'
import {reportFirst} from '../errorTracking/reportFirst'
import type {SupportChat} from './types'

type Client = typeof import('@intercom/intercom-react-native').default

let client: Promise<Client> | undefined

async function load(apiKey: string, appId: string): Promise<Client> {
  const {default: loaded} = await import('@intercom/intercom-react-native')
  await loaded.initialize(apiKey, appId)
  return loaded
}

const report = reportFirst()

async function ask(call: (client: Client) => Promise<unknown>): Promise<void> {
  await client?.then(call).catch(report)
}

/** How often somebody has left the messenger. */
let clearings = 0

export const supportChat: SupportChat = {
  start({appId, androidApiKey, iosApiKey}) {
    const apiKey = Platform.OS === 'ios' ? iosApiKey : androidApiKey
    if (appId && apiKey) client ??= load(apiKey, appId)
  },
  register({userId, email, hash}) {
    const clearingsBefore = clearings
    return ask(async (loaded) => {
      // The messenger knows its person through a restart, and takes nobody else until that one has left.
      const known = await loaded.fetchLoggedInUserAttributes()
      if (known?.userId && known.userId !== userId) await loaded.logout()
      // Whoever has signed out meanwhile would get notices on a phone that somebody else uses.
      if (clearings !== clearingsBefore) return undefined
      if (!userId) return loaded.loginUnidentifiedUser()
      if (hash) await loaded.setUserHash(hash)
      return loaded.loginUserWithUserAttributes({userId, email})
    })
  },
  setAttribute: (name, value) => ask((loaded) => loaded.updateUser({customAttributes: {[name]: value}})),
  open: () => ask((loaded) => loaded.present()),
  // Signing out waits for this, and must not wait for a service that is out of reach.
  async clear() {
    clearings += 1
    void ask((loaded) => loaded.logout())
  },
}
