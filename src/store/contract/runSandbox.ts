import {Config} from '@/core/config/Config'
import {startSandbox} from '../../../sandbox/server'
import {waiting} from '../orders/lookFor'

type Sandbox = Awaited<ReturnType<typeof startSandbox>>

/** Keeps a sandbox open for the tests of a file, with the application talking to it. */
export const runSandbox = () => {
  let sandbox: Sandbox

  beforeAll(async () => {
    // Development's analytics write everything there.
    jest.spyOn(console, 'log').mockImplementation()
    waiting.pause = async () => undefined
    sandbox = await startSandbox({port: 0})
    Object.assign(Config, {ORIGIN: sandbox.address})
    // The phones' own fetch has no native half here; the one that it replaced talks to the network.
    const {originalfetch} = globalThis as unknown as {originalfetch: typeof fetch}
    globalThis.fetch = originalfetch
  })
  afterAll(() => sandbox.stop())

  return {
    freshWorld: (...recipe: MakeArguments) => sandbox.worlds.make('family', ...recipe),
    address: () => sandbox.address,
  }
}

type MakeArguments = Parameters<Sandbox['worlds']['make']> extends [string, ...infer Rest] ? Rest : never
