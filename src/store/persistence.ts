import {createTurns} from '@/core/createTurns'
import {isPlainRecord, type PlainRecord} from '@/core/tracking/plainRecord'
import {captureException, captureWarning} from '@/core/tracking/breadcrumbs'
import {keyValueStore} from '@/platform/keyValueStore'
import type {StorageState} from './storage/types'
import type {AppStore} from './types'

export const REHYDRATE = 'persist/REHYDRATE'

const KEY = '@zunto'
/** Where a record that we can't read is kept, in case a later version can. */
const UNREADABLE_KEY = '@zunto:unreadable'

const parse = (text: string): StorageState | undefined => {
  try {
    const slice: unknown = JSON.parse(text)
    if (isPlainRecord(slice) && isPlainRecord(slice.data)) return slice as PlainRecord & StorageState
  } catch {
    // told below
  }
  return undefined
}

/** What the device holds now: in a browser, other tabs write there, too. */
export const readStorage = async () => parse((await keyValueStore.get(KEY)) ?? '')?.data

/** Resolves to the slice that the device holds now. */
const readBack = async (store: AppStore) => {
  const {storage: defaults} = store.getState()
  const text = await keyValueStore.get(KEY)
  if (text === null) return defaults
  const payload = parse(text)
  if (payload) {
    store.dispatch({type: REHYDRATE, payload})
    return store.getState().storage
  }
  captureWarning('The stored device flags could not be read')
  await keyValueStore.set(UNREADABLE_KEY, text)
  return defaults
}

/** What was deleted is there without a value. An empty text says no more than none. */
const changesFrom = (before: PlainRecord, after: PlainRecord) => {
  const keys = Object.keys({...before, ...after}).filter((key) => (before[key] ?? '') !== (after[key] ?? ''))
  return Object.fromEntries(keys.map((key) => [key, after[key]]))
}

/** Reads the device flags back, then writes every change of them. Resolves when they have been read. */
export const persistStorage = async (store: AppStore) => {
  let written: StorageState
  try {
    written = await readBack(store)
  } catch (failure) {
    // Writing now would replace what the device may still hold.
    captureException(failure)
    return
  }

  const inTurn = createTurns()
  const write = async () => {
    const text = await keyValueStore.get(KEY)
    const {storage} = store.getState()
    if (storage === written) return
    // Another tab of the browser has written meanwhile: only what has changed here is laid onto that.
    const others = text === null || text === JSON.stringify(written) ? undefined : parse(text)
    const changes = changesFrom(written.data, storage.data)
    written = others ? {data: {...others.data, ...changes}} : storage
    if (others) store.dispatch({type: REHYDRATE, payload: written})
    await keyValueStore.set(KEY, JSON.stringify(written))
  }
  const writeChange = () => {
    if (store.getState().storage !== written) inTurn(write).catch(captureException)
  }
  writeChange()
  store.subscribe(writeChange)
}
