import {reportFirst} from '../errorTracking/reportFirst'
import type {SupportChat} from './types'

type Client = typeof import('@intercom/messenger-js-sdk')

let appId: string | undefined
let client: Promise<Client> | undefined

/** Whom the messenger knows on this page; empty for a visitor. */
let person: string | undefined

/** Whoever was offline at first can still write to us later. */
const load = () =>
  (client ??= import('@intercom/messenger-js-sdk').catch((error) => {
    client = undefined
    throw error
  }))

const report = reportFirst()

/** The messenger is fetched when somebody first uses it. */
async function ask(call: (client: Client, appId: string) => unknown): Promise<void> {
  if (!appId) return
  const id = appId
  await load()
    .then((loaded) => call(loaded, id))
    .catch(report)
}

export const supportChat: SupportChat = {
  start(settings) {
    appId = settings.appId
  },
  register: ({userId, email, hash}) =>
    ask(({default: addToPage, boot, shutdown, update}, app_id) => {
      if (person === userId) return email && update({email})
      person = userId
      addToPage({app_id})
      // Its cookie outlives the page, and would show one member's conversations to the next.
      shutdown()
      boot(userId ? {app_id, user_id: userId, email, user_hash: hash} : {app_id})
    }),
  setAttribute: (name, value) => ask(({update}) => update({[name]: value})),
  open: () => ask(({show}) => show()),
  clear: async () =>
    void (
      client &&
      ask(({shutdown}) => {
        person = undefined
        shutdown()
      })
    ),
}
