/*
 * Checks in a browser-like page that the start link is taken once, which events count as links,
 * and which addresses may be opened.
 */
import {links} from '.'

test('the start link is given once and leaves the address bar', async () => {
  window.history.replaceState(null, '', '/signin/resetpassword/token')
  expect(await links.takeInitial()).toBe('http://localhost/signin/resetpassword/token')
  expect(window.location.pathname).toBe('/')
  // The path is `/` by now, which counts as no link.
  expect(await links.takeInitial()).toBeNull()
})

test('only a link event is a link, until the subscription ends', () => {
  const listener = jest.fn()
  const end = links.subscribe(listener)
  // A message from another window carries the same text but must not pass for a link.
  window.dispatchEvent(new MessageEvent('message', {data: 'http://localhost/signin'}))
  window.dispatchEvent(new CustomEvent('zunto:link', {detail: 'http://localhost/signin'}))
  end()
  window.dispatchEvent(new CustomEvent('zunto:link', {detail: 'http://localhost/late'}))
  expect(listener.mock.calls).toEqual([['http://localhost/signin']])
})

test.each([
  ['https://zunto.example/faq', true],
  ['mailto:help@zunto.example', true],
  ['itms-apps://apps.example/1', false],
  ['javascript:alert(1)', false],
])('%s can be opened: %s', async (url, expected) => {
  expect(await links.canOpen(url)).toBe(expected)
  // What `canOpen` refuses, `open` must refuse too: a `javascript:` address matches neither
  // pattern and throws.
  if (!expected) await expect(links.open(url)).rejects.toThrow()
})
