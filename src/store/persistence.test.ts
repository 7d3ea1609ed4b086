/*
 * Checks how a store and the device's key-value storage keep each other up to date. A new store
 * starts with defaults and reads the device in the background, and `hasReadStorage` tells when
 * that has ended. What a change made before then comes to depends on what the read finds, so the
 * tests differ mainly in when they dispatch and what was stored first.
 */
import {keyValueStore} from '@/platform/keyValueStore'
import {deleteStorageItem, setStorageItem} from './storage/actions'
import {StorageType} from './storage/types'
import {createAppStore} from './store'

const KEY = '@zunto'
const hideInvitation = setStorageItem({key: StorageType.HIDE_INVITE_CHILD, value: true})
const stored = async () => {
  // Changes are written right after they were made.
  await new Promise((resolve) => setTimeout(resolve))
  // A missing key gives null here, as JSON.parse gets the text 'null'.
  return JSON.parse((await keyValueStore.get(KEY)) ?? 'null')
}

beforeEach(async () => {
  await keyValueStore.delete(KEY)
  // The copy put aside has a key of its own, and would otherwise last into the next test.
  await keyValueStore.delete(`${KEY}:unreadable`)
})
afterEach(() => jest.restoreAllMocks())

test('what the device remembers replaces the defaults whole, and changes are written', async () => {
  await keyValueStore.set(KEY, '{"data":{"username":"claire"}}')
  const {store, hasReadStorage} = createAppStore()
  // Dispatched before the read has ended, so the stored data replaces it, and the flag has to be
  // set again below.
  store.dispatch(hideInvitation)
  await hasReadStorage
  expect(store.getState().storage).toEqual({data: {username: 'claire'}})
  store.dispatch(hideInvitation)
  expect(await stored()).toEqual({data: {username: 'claire', isChildInviteHidden: true}})
})

test('on the first start a change made before the read has ended is kept', async () => {
  const {store, hasReadStorage} = createAppStore()
  store.dispatch(hideInvitation)
  await hasReadStorage
  expect(await stored()).toMatchObject({data: {isChildInviteHidden: true, showFreeForLifeOffer: true}})
})

test('two tabs of a browser keep each other’s changes', async () => {
  const [one, other] = [createAppStore(), createAppStore()]
  await Promise.all([one.hasReadStorage, other.hasReadStorage])
  one.store.dispatch(setStorageItem({key: 'userBiometricMemberId', value: 'claire'}))
  one.store.dispatch(setStorageItem({key: 'userBiometricOption', value: 'TouchID'}))
  // Waits until the first tab's changes are written, so that the second one writes after them.
  await stored()
  other.store.dispatch(hideInvitation)
  other.store.dispatch(deleteStorageItem({key: 'showFreeForLifeOffer'}))
  const both = await stored()
  expect(both.data).toMatchObject({
    userBiometricMemberId: 'claire',
    userBiometricOption: 'TouchID',
    isChildInviteHidden: true,
  })
  expect(both.data).not.toHaveProperty('showFreeForLifeOffer')
  // Whoever signs in there next is compared with her, and her enrolment goes.
  expect(other.store.getState().storage.data.userBiometricMemberId).toBe('claire')
})

// Broken JSON, and valid JSON of the wrong shape, are treated alike.
test.each(['{"data":', '[]', '{"data":null}', 'null'])(
  '%s is put aside and the defaults stay',
  async (text) => {
    await keyValueStore.set(KEY, text)
    const {store, hasReadStorage} = createAppStore()
    await hasReadStorage
    expect(store.getState().storage.data.showWithdrawFundsModal).toBe(true)
    store.dispatch(hideInvitation)
    expect(await keyValueStore.get(`${KEY}:unreadable`)).toBe(text)
    expect(await stored()).toMatchObject({data: {isChildInviteHidden: true}})
  },
)

test('a device that can’t be read is not overwritten', async () => {
  const text = '{"data":{"username":"claire"}}'
  await keyValueStore.set(KEY, text)
  // Only the first read fails, so the last line can read what is really stored.
  jest.spyOn(keyValueStore, 'get').mockRejectedValueOnce(new Error('busy'))
  const {store, hasReadStorage} = createAppStore()
  await hasReadStorage
  store.dispatch(hideInvitation)
  expect(await keyValueStore.get(KEY)).toBe(text)
})
