/*
 * Checks the path of a profile change: ask for a one-time address, put the picture there, then
 * patch the profile. The mocked fetch answers the back end's addresses at once but holds each
 * upload open until a test ends it through endUpload, so the tests choose what happens while a
 * picture is on its way. Calls are compared as method, address and body, in the order in which
 * they went out. A change must be flushed as far as its upload before endUpload has an entry for
 * it.
 */
import {files} from '@/platform/files'
import {removeToken, setToken} from '../http/tokens'
import {signedInAs, storeAfter} from '../testing/renderWithStore'
import {updateMemberProfile} from './updateProfile'

const FOREIGN = 'https://pictures.example/one-time'
const picture = new Uint8Array([1, 2, 3])
const fetchMock = jest.fn()

/** How the uploads that are under way end. */
let endUpload: ((status: number) => void)[]

const upload = (signal: AbortSignal) =>
  new Promise<Response>((resolve, reject) => {
    // As with the real fetch, an abort rejects the waiting call; without this, a replaced picture
    // would wait for good.
    signal.addEventListener('abort', () => reject(new Error('Aborted')))
    endUpload.push((status) => resolve(new Response(null, {status})))
  })

const claire = {memberId: 'claire', nickName: 'Mom'}
const open = () => storeAfter(...signedInAs(claire))
/**
 * Promise callbacks that are already waiting run before setImmediate, which carries a change on to
 * its upload.
 */
const flush = () => new Promise((resolve) => setImmediate(resolve))

beforeEach(async () => {
  await setToken('secret', 'refresh')
  endUpload = []
  jest.spyOn(files, 'read').mockResolvedValue(picture as never)
  // One answer serves both back-end calls: the first reads its url, the patch reads the member
  // with the sent body echoed over it.
  globalThis.fetch = fetchMock.mockReset().mockImplementation(async (address: string, {signal, body}) => {
    if (address === FOREIGN) return upload(signal)
    return new Response(JSON.stringify({url: FOREIGN, memberId: 'claire', ...(body && JSON.parse(body))}))
  })
})
afterEach(() => jest.useRealTimers())

const sent = () =>
  fetchMock.mock.calls.map(([address, {method, body}]) => [
    method,
    address,
    typeof body === 'string' ? JSON.parse(body) : body,
  ])
const changes = () => sent().flatMap(([method, , body]) => (method === 'PATCH' ? [body] : []))

test.each([
  ['abc.jpg', 'image/jpeg'],
  ['abc.png', 'image/png'],
])(
  '%s goes to its one-time address, without the member’s token, before the profile changes',
  async (name, type) => {
    const change = open().dispatch(updateMemberProfile({profileImagePath: `file:///tmp/${name}`}))
    await flush()
    endUpload[0](200)
    await change
    expect(sent()).toEqual([
      ['GET', `/users/presignedurl/${name}`, undefined],
      ['PUT', FOREIGN, picture],
      ['PATCH', '/users/profile', {nickName: 'Mom', profileImgKey: `/profile-images/${name}`}],
    ])
    expect(fetchMock.mock.calls[1][1].headers).toEqual({'Content-Type': type})
  },
)

test('a picture that didn’t arrive changes no profile', async () => {
  const change = open().dispatch(updateMemberProfile({profileImagePath: 'file:///tmp/abc.jpg'}))
  await flush()
  endUpload[0](403)
  expect(await change).toMatchObject({
    failure: new Error('Error uploading profile picture to presigned url in S3'),
  })
  expect(changes()).toEqual([])
})

// An absent picture leaves profileImgKey undefined, which JSON drops; null is sent and removes the
// picture.
test.each([
  [{nickName: 'Kit'}, {nickName: 'Kit'}],
  [{profileImagePath: null}, {nickName: 'Mom', profileImgKey: null}],
])('%j sends %j and no picture', async (change, body) => {
  await open().dispatch(updateMemberProfile(change))
  expect(sent()).toEqual([['PATCH', '/users/profile', body]])
})

test('the newest picture wins, and takes the newest nickname along', async () => {
  const store = open()
  const first = store.dispatch(updateMemberProfile({profileImagePath: 'file:///tmp/first.jpg'}))
  await flush()
  await store.dispatch(updateMemberProfile({nickName: 'Captain'}))
  const second = store.dispatch(updateMemberProfile({profileImagePath: 'file:///tmp/second.jpg'}))
  // Choosing the second picture aborted the first upload, so this ends although nobody calls
  // endUpload[0].
  await first
  await flush()
  endUpload[1](200)
  await second
  const {members, requests} = store.getState()
  expect(changes()).toEqual([
    {nickName: 'Captain'},
    {nickName: 'Captain', profileImgKey: '/profile-images/second.jpg'},
  ])
  expect(members.claire).toMatchObject({nickName: 'Captain', profileImgKey: '/profile-images/second.jpg'})
  expect(requests).toEqual({loading: [], errored: []})
})

test('nothing of a member goes out for whoever signs in next', async () => {
  const store = open()
  const change = store.dispatch(updateMemberProfile({profileImagePath: 'file:///tmp/abc.jpg'}))
  await flush()
  await removeToken()
  await setToken('secret of Noah', 'refresh')
  signedInAs({memberId: 'noah'}).forEach((action) => store.dispatch(action))
  // The upload itself succeeds, so only the check of the session can hold back the patch.
  endUpload[0](200)
  expect(await change).toMatchObject({ok: false})
  expect(changes()).toEqual([])
})

test('an upload that stalls ends, and is told', async () => {
  const store = open()
  // flush needs the real setImmediate; a faked one would never fire by itself.
  jest.useFakeTimers({doNotFake: ['setImmediate']})
  const change = store.dispatch(updateMemberProfile({profileImagePath: 'file:///tmp/abc.jpg'}))
  await flush()
  jest.advanceTimersByTime(61_000)
  expect(await change).toMatchObject({ok: false})
  expect(store.getState().requests.errored).toMatchObject([{modal: 'GENERIC_ERROR_MODAL'}])
})
