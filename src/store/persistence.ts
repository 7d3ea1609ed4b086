import type {Store} from 'redux'
import {isPlainRecord} from '@/core/tracking/plainRecord'
import {captureException, captureWarning} from '@/core/tracking/breadcrumbs'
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

/** Resolves to the slice that the device holds now. */
const readBack = async (store: Store<Persisted>) => {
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

/** Reads the device flags back, then writes every change of them. Resolves when they have been read. */
export const persistStorage = async (store: Store<Persisted>) => {
  let written: Persisted['storage']
  try {
    written = await readBack(store)
  } catch (failure) {
    // Writing now would replace what the device may still hold.
    captureException(failure)
    return
  }
  const write = () => {
    const {storage} = store.getState()
    if (storage === written) return
    written = storage
    keyValueStore.set(KEY, JSON.stringify(storage)).catch(captureException)
  }
  write()
  store.subscribe(write)
}
