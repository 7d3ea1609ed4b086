/*
 * Registers one shared test that runs against whatever store `getStore` hands over, so that each
 * implementation is held to the same behaviour.
 */
import type {TextStore} from './TextStore'

/** What every store promises, on phones and in a browser. */
export function keepsTexts(getStore: () => TextStore): void {
  test('keeps, replaces and deletes texts under any name', async () => {
    const store = getStore()
    expect(await store.get('@token:key')).toBeNull()

    // Names that differ in one sign must stay apart, even when written at the same time.
    await Promise.all([store.set('@token:key', 'first'), store.set('@token_key', 'other')])
    await store.set('@token:key', 'é 💛')
    expect(await store.get('@token:key')).toBe('é 💛')
    expect(await store.get('@token_key')).toBe('other')

    await store.delete('@token:key')
    // Deleting what isn't there must not fail.
    await store.delete('never stored')
    expect(await store.get('@token:key')).toBeNull()
  })
}
