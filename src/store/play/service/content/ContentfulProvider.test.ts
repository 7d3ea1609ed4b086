/*
 * Exercises the provider through a mocked fetch, so the client and, in the last test, the store's
 * actions and reducers run for real. What was asked is read back from the addresses that fetch
 * received.
 */
import {getPlayData} from '../../actions'
import {store} from '../../../store'
import {ContentfulProvider} from './ContentfulProvider'

const fetched = jest.spyOn(globalThis, 'fetch')
const answer = (body: object, status = 200) => new Response(JSON.stringify(body), {status})
const asked = () => fetched.mock.calls.map(([address]) => new URL(String(address)))

// Clears the recorded calls too, so that asked() lists the requests of the current test alone.
beforeEach(() => fetched.mockReset())

// With 2000 entries the second page brings skip to 2000, which is no longer below the total, so no
// third page is asked for.
test.each([
  [0, ['0']],
  [2000, ['0', '1000']],
  [2500, ['0', '1000', '2000']],
])('a space of %i entries is read in pages', async (total, skips) => {
  // A page holds one item whatever the total says, so the number of entries equals the number of
  // pages. The response is made anew for each call because a body can be read once.
  fetched.mockImplementation(async () => answer({items: [{sys: {id: 'one'}}], total}))
  expect(await new ContentfulProvider().getAllEntries()).toHaveLength(skips.length)
  expect(asked().map(({searchParams}) => searchParams.get('skip'))).toEqual(skips)
})

test("authors' drafts are read as soon as the configuration says so", async () => {
  fetched.mockImplementation(async () => answer({items: [], total: 0}))
  const provider = new ContentfulProvider()
  await provider.getCategoryEntries()
  // The same provider is used before and after the switch, which shows that the client is chosen
  // per request and not at construction.
  store.dispatch({type: 'APP_CONFIG/TOGGLE_CONTENTFUL_ENVIRONMENT'})
  await provider.getCategoryEntries()
  const [live, preview] = asked().map(({host}) => host)
  expect(preview).not.toBe(live)
})

test('a failed load keeps the lessons that are there', async () => {
  // One body answers both requests: its item serves as the category named saving and as the entry
  // that holds an empty order.
  fetched.mockImplementation(async () => answer({items: [{sys: {id: 'saving'}, fields: {triviaOrder: []}}]}))
  expect(await store.dispatch(getPlayData())).toMatchObject({ok: true})
  const loaded = store.getState().playCategories
  expect(loaded).toHaveProperty('saving')
  fetched.mockImplementation(async () => answer({}, 503))
  expect(await store.dispatch(getPlayData())).toMatchObject({ok: false})
  expect(store.getState().playCategories).toBe(loaded)
})
