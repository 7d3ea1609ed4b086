import type {Store} from 'redux'
import {isPlainRecord} from '@/core/tracking/plainRecord'
import {captureWarning} from '@/core/tracking/breadcrumbs'
import {keyValueStore} from '@/platform/keyValueStore'

export const REHYDRATE = 'persist/REHYDRATE'

const KEY = '@zunto'
/** Where a record that we can't read is kept, in case a later version can. */
const UNREADABLE_KEY = '@zunto:unreadable'

type Persisted = {storage: {data: unknown}}

const parse = (text: string) => {
  try {
    const slice: unknown = JSON.parse(text)
    if (isPlainRecord(slice) && isPlainRecord(slice.data)) return slice
  } catch {
    // told below
  }
  return undefined
}

const readBack = async (store: Store<Persisted>) => {
  const text = await keyValueStore.get(KEY).catch(() => null)
  if (text === null) return
  const payload = parse(text)
  if (payload) {
    store.dispatch({type: REHYDRATE, payload})
    return
  }
  captureWarning('The stored device flags could not be read')
  await keyValueStore.set(UNREADABLE_KEY, text).catch(() => undefined)
}

/** Reads the device flags back, then writes every change of them. Resolves when they have been read. */
export const persistStorage = async (store: Store<Persisted>) => {
  await readBack(store)
  let written = store.getState().storage
  store.subscribe(() => {
    const {storage} = store.getState()
    if (storage === written) return
    written = storage
    keyValueStore.set(KEY, JSON.stringify(storage)).catch(() => undefined)
  })
}
