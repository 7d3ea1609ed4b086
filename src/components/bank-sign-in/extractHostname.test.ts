/*
 * Checks which host is read from an address, above all where another name stands before or after
 * the real one, and how a long host is shortened for the header.
 */
import {extractHostname, shownHostname} from './extractHostname'

test.each([
  ['', ''],
  ['https://www.bank.example:8443/sign-in?next=/home', 'www.bank.example'],
  ['https://bank.example?x=1', 'bank.example'],
  ['bank.example/sign-in', 'bank.example'],
  ['about:blank', 'about'],
  ['https://bank.example:x@evil.example/', 'evil.example'],
  ['https://bank.example@evil.example:80/', 'evil.example'],
  ['https://evil.example\\@bank.example/', 'evil.example'],
  ['https://evil.example#@bank.example/', 'evil.example'],
  ['https://evil.example?@bank.example/', 'evil.example'],
])('the host of %p is %p', (address, host) => expect(extractHostname(address)).toBe(host))

// 29 characters from the end and the ellipsis make up the 30 that there is room for.
test('a long host keeps the end, which tells whose it is', () => {
  expect(shownHostname('https://bank.example.secure-sign-in.evil.example/')).toBe(
    '…e.secure-sign-in.evil.example',
  )
  expect(shownHostname('https://www.bank.example/')).toBe('www.bank.example')
})
