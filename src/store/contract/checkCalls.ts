import {PASSWORD} from '../../../sandbox/worlds/makers'
import {RequestFailure} from '../http/RequestFailure'
import type {Outcome} from '../requests/serverAction'
import type {ErrorModalType} from '../requests/types'
import {loginUser} from '../session/actions'
import type {AppThunk, RootState} from '../types'
import {makeFamily, type Family} from './family'
import {runSandbox} from './runSandbox'

interface ContractCall {
  /** Claire, the parent, when it isn't given. */
  by?: string
  /** Runs before the sign-in. */
  prepare?: (family: Family) => void
  /** What the application has loaded before. */
  known?: (family: Family) => AppThunk<Promise<Outcome<unknown>>>
  run: (family: Family) => AppThunk<Promise<Outcome<unknown>>>
  /** Such as "GET /users". */
  request: string | ((family: Family) => string)
  /** The body, or the query of a GET. */
  sends?: (family: Family) => object
  /** Looks at what the store holds afterwards. */
  stored: (family: Family) => void
  /** What the failed action carries; an untracked call leaves none. */
  error?: 'body' | 'failure' | 'record' | 'response' | 'untracked'
  modal?: ErrorModalType
}

const REFUSAL = {type: 'REFUSED', message: 'Not today.'}
const REFUSED_STATUS = 422

const signIn = async (family: Family, {prepare, known, by = 'Claire'}: ContractCall) => {
  prepare?.(family)
  const username = family.member(by).email
  const outcome = await family.store.dispatch(loginUser({username, password: PASSWORD}))
  if (!outcome.ok) throw outcome.failure
  if (known) await family.store.dispatch(known(family))
}

/** All but the slices' notes of how a request ended. */
const dataOf = ({requests: _requests, appConfig, ...data}: RootState) => ({...data, config: appConfig.data})

const checkRefusal = async (family: Family, call: ContractCall, method: string, path: string) => {
  const {error = 'body', modal, run} = call
  const before = dataOf(family.state())
  family.world.nextAnswers.push({method, path, status: REFUSED_STATUS, body: REFUSAL, times: 1})
  expect(await family.store.dispatch(run(family))).toMatchObject({ok: false, error: REFUSAL})
  // A refused change is looked for, which may bring news.
  if (method === 'GET') expect(dataOf(family.state())).toEqual(before)

  const failed = family.state().requests.errored.at(-1)
  if (error === 'untracked') return expect(failed).toBeUndefined()
  const response = {status: REFUSED_STATUS, data: REFUSAL}
  if (error === 'failure') expect(failed?.error).toBeInstanceOf(RequestFailure)
  const carried = {body: REFUSAL, response, failure: {response}, record: {error: {response}}}[error]
  expect(failed).toMatchObject({error: carried})
  expect(failed?.modal).toBe(modal)
}

const checkSuccess = async (family: Family, call: ContractCall, method: string, path: string) => {
  family.world.requests = []
  const outcome = await family.store.dispatch(call.run(family))
  if (!outcome.ok) throw new Error(`Refused: ${JSON.stringify(outcome.error)}`)
  const sent = family.world.requests.find((request) => request.method === method && request.path === path)
  expect(sent).toBeDefined()
  expect(method === 'GET' ? sent?.query : sent?.body).toEqual(call.sends?.(family) ?? {})
  await family.settle()
  expect(family.state().requests.errored).toEqual([])
  call.stored(family)
}

/** Runs server actions against the sandbox: first refused, then for good. */
export const checkCalls = (calls: Record<string, ContractCall>) => {
  const {freshWorld} = runSandbox()

  test.each(Object.entries(calls))('%s', async (_name, call) => {
    const family = makeFamily(freshWorld())
    await signIn(family, call)
    const request = typeof call.request === 'string' ? call.request : call.request(family)
    const [method, path] = request.split(' ')
    await checkRefusal(family, call, method, path)
    await checkSuccess(family, call, method, path)
  })
}
