/*
 * Checks that no secret outlives a session on the device. followTraces has to be called before the
 * page runs, as earlier console lines are lost; the function it returns reads the browser's
 * stores, so the page must still be open on its own origin. expectNoSecrets then searches that
 * text, and the bodies sent as statistics, for tokens and passwords taken from the logged
 * requests.
 */
import {expect, type ConsoleMessage, type Page} from '@playwright/test'
import type {LoggedRequest} from '../../sandbox/worlds/traffic'

/** Everything that the browser would still know tomorrow. */
const whatStays = (page: Page) =>
  page.evaluate(async () => {
    const readAll = (name: string) =>
      new Promise<unknown[]>((resolve, reject) => {
        const opening = indexedDB.open(name)
        opening.onerror = () => reject(opening.error)
        opening.onsuccess = () => {
          const tables = Array.from(opening.result.objectStoreNames)
          // A transaction over no tables throws, and inside this handler the promise would then
          // stay open for ever.
          if (tables.length === 0) return resolve([])
          const transaction = opening.result.transaction(tables)
          const requests = tables.map((table) => transaction.objectStore(table).getAll())
          transaction.oncomplete = () => resolve(requests.map(({result}) => result))
        }
      })
    const databases = await Promise.all((await indexedDB.databases()).map(({name = ''}) => readAll(name)))
    const stores = [document.cookie, {...localStorage}, {...sessionStorage}, databases, await caches.keys()]
    return JSON.stringify([location.href, history.state, ...stores])
  })

const wordsOf = async (message: ConsoleMessage) => {
  // The text alone may shorten objects, hence the values too; a handle that can't be read any more
  // counts as empty instead of failing the test.
  const values = await Promise.all(message.args().map((arg) => arg.jsonValue().catch(() => '')))
  return message.text() + JSON.stringify(values)
}

/** Reads along what a page writes to the console, and tells it together with what it leaves in the browser. */
export const followTraces = (page: Page) => {
  const said: Promise<string>[] = []
  page.on('console', (message) => said.push(wordsOf(message)))
  return async () => (await whatStays(page)) + (await Promise.all(said)).join()
}

/**
 * Object() turns a missing body into an empty object. Only fields on the top level are looked at.
 */
const secretsOf = ({headers, body}: LoggedRequest) => [
  headers.authorization?.replace('Bearer ', ''),
  ...Object.entries(Object(body))
    .filter(([name]) => /password/i.test(name))
    .map(([, value]) => value),
]

const CARD_NUMBER = /\b5123 ?4500 ?\d{4} ?\d{4}\b/

/** Nobody who finds the phone, or reads our statistics, learns a password, a token or a card's number. */
export const expectNoSecrets = (traces: string, requests: LoggedRequest[]) => {
  const statistics = requests.filter(({path}) => /^\/(analytics|v1)\b/.test(path)).map(({body}) => body)
  const known = traces + JSON.stringify(statistics)
  const secrets = new Set(requests.flatMap(secretsOf).filter((secret) => typeof secret === 'string'))
  // Up to three characters could turn up anywhere by chance.
  const found = [...secrets].filter((secret) => secret.length > 3 && known.includes(secret))
  expect([...found, ...(CARD_NUMBER.exec(known) ?? [])], 'secrets that stay behind').toEqual([])
}
