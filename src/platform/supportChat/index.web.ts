import type {SupportChat} from './types'

export type {ChatUser, SupportChat} from './types'

type Client = typeof import('@intercom/messenger-js-sdk')

let appId: string | undefined
let client: Promise<Client> | undefined

const load = () => (client ??= import('@intercom/messenger-js-sdk'))

/** The messenger is fetched when somebody first uses it. */
async function ask(call: (client: Client, appId: string) => void): Promise<void> {
  if (!appId) return
  const id = appId
  await load()
    .then((loaded) => call(loaded, id))
    .catch(() => {})
}

export const supportChat: SupportChat = {
  start(settings) {
    appId = settings.appId
  },
  register: ({userId, email, hash}) =>
    ask(({default: boot}, app_id) =>
      boot(userId ? {app_id, user_id: userId, email, user_hash: hash} : {app_id}),
    ),
  setAttribute: (name, value) => ask(({update}) => update({[name]: value})),
  open: () => ask(({show}) => show()),
  clear: async () => void (client && ask(({shutdown}) => shutdown())),
}
