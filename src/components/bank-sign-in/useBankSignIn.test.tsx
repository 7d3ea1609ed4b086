/*
 * Drives the sign-in hook through a small screen, with the web view, the links and the request for
 * a page replaced by fakes. The test plays the bank by reporting pages and plays the system by
 * following a link, then reads how each sign-in's promise ended.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Text} from 'react-native'
import {links} from '@/platform/links'
import type {PageChange, WebViewProps} from '@/platform/webView'
import {apiClient} from '@/store/http/client'
import {useBankSignIn} from './useBankSignIn'

/**
 * The "mock" prefix lets the hoisted jest.mock factory refer to it. The arrow function there puts
 * off reading it until a render, when it has been initialised.
 */
const mockPage = jest.fn((_page: WebViewProps) => null)
jest.mock('@/platform/webView', () => ({WebView: (props: WebViewProps) => mockPage(props)}))

/**
 * Uses the props of the latest render, as the real page would.
 */
const report = (page: PageChange) => mockPage.mock.lastCall?.[0].onPageChange?.(page)
const openedPage = () => mockPage.mock.lastCall?.[0].url

const ended = jest.fn()
const Screen = () => {
  const {signIn, sheet} = useBankSignIn('funding')
  return (
    <>
      <Text onPress={() => void signIn().then(ended)}>Next</Text>
      {sheet}
    </>
  )
}

test('one sign-in ends once, whichever way, and the next one has a page of its own', async () => {
  let follow: (url: string) => void = () => {}
  jest.spyOn(links, 'subscribe').mockImplementation((listener) => {
    follow = listener
    return () => {}
  })
  let visits = 0
  // Each request gets a new id, v1 and then v2, which shows that a second sign-in doesn't reuse
  // the first page.
  jest
    .spyOn(apiClient, 'post')
    .mockImplementation(async () => ({data: {id: `v${++visits}`} as never, status: 201}))
  render(<Screen />)
  const open = () => act(async () => fireEvent.press(screen.getByText('Next')))
  const endings = () => ended.mock.calls.map(([isSignedIn]) => isSignedIn)

  await open()
  expect(openedPage()).toBe('/browser-cookie/user-cookie/v1')
  // Neither report ends the sign-in: the match is case-sensitive, and a navigationType marks a
  // page as merely announced.
  await act(async () => {
    report({url: 'https://bank.example/VQL-LOGIN'})
    report({url: 'https://bank.example/vql-login', navigationType: 'other'})
  })
  expect(endings()).toEqual([])
  // Android tells of the start and of the end of one page alike.
  await act(async () => {
    // The first report resolves the promise and clears the resolver, so the repeated page and the
    // link find nothing left to end.
    report({url: 'https://bank.example/vql-login'})
    report({url: 'https://bank.example/vql-login'})
    follow('zunto://home')
  })
  expect(endings()).toEqual([true])

  await open()
  expect(openedPage()).toBe('/browser-cookie/user-cookie/v2')
  await act(async () => fireEvent.press(screen.getByText('Cancel')))
  await open()
  await act(async () => follow('zunto://home'))
  // Cancel and the link each end their own sign-in with false; the first result stays true.
  expect(endings()).toEqual([true, false, false])
})
