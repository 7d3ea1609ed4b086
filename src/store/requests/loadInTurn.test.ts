/*
 * Sends three calls at once with an outdated token and expects all three values in the end. The
 * fake server refuses the old token with 401 and hands out a new one at the renewal address.
 */
import {apiClient} from '../http/client'
import {setToken} from '../http/tokens'
import {storeAfter} from '../testing/renderWithStore'
import type {AppThunk} from '../types'
import {loadInTurn} from './loadInTurn'
import {track, type Outcome} from './serverAction'

/**
 * The path doubles as request id, which keeps the three calls apart although they share a type.
 */
const fetching =
  (path: string): AppThunk<Promise<Outcome>> =>
  (dispatch) =>
    track(
      dispatch,
      {type: 'MEMBERS/GET_MEMBERS', requestId: path},
      async () => (await apiClient.get(path)).data,
      () => false,
    )

test('an old token keeps none of several things from coming', async () => {
  await setToken('old', 'refresh')
  globalThis.fetch = (async (address: string, {headers}: {headers: Record<string, string>}) => {
    const isRenewal = address.includes('/users/token')
    const status = isRenewal || headers.authorization === 'Bearer new' ? 200 : 401
    // The last two characters of the address, such as '/a', show which call was answered.
    const body = isRenewal ? {accessToken: 'new', refreshToken: 'next'} : address.slice(-2)
    return {ok: status === 200, status, text: async () => JSON.stringify(body)}
  }) as unknown as typeof fetch

  const load = () => (dispatch: Parameters<AppThunk>[0]) =>
    Promise.all(['/a', '/b', '/c'].map((path) => dispatch(fetching(path))))
  expect(await storeAfter().dispatch(loadInTurn(load))).toMatchObject([
    {ok: true, value: '/a'},
    {ok: true, value: '/b'},
    {ok: true, value: '/c'},
  ])
})
