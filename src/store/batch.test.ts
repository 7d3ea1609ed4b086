/*
 * Runs batches on a real store with one subscriber that records the username, including a nested
 * batch and one that throws.
 */
import {batch} from './batch'
import {setStorageItem} from './storage/actions'
import {StorageType} from './storage/types'
import {createAppStore} from './store'

test('readers hear of a batch once, at its end, even when it breaks off', async () => {
  const {store, hasReadStorage} = createAppStore()
  await hasReadStorage
  const heard: unknown[] = []
  const unsubscribe = store.subscribe(() => heard.push(store.getState().storage.data.username))
  const type = (value: string) => store.dispatch(setStorageItem({key: StorageType.USERNAME, value}))

  batch(() => {
    type('a')
    // Ending the inner batch only lowers the depth from 2 to 1, so 'b' isn't heard.
    batch(() => void type('b'))
    type('c')
  })
  expect(heard).toEqual(['c'])

  expect(() =>
    batch(() => {
      type('d')
      throw new Error('broken')
    }),
  ).toThrow('broken')
  expect(heard).toEqual(['c', 'd'])

  // Leaving inside the batch also drops the call already waiting for 'e'.
  batch(() => {
    type('e')
    unsubscribe()
  })
  expect(heard).toEqual(['c', 'd'])
})
