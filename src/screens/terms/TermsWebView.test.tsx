import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native'
import {ScrollView} from 'react-native'
import {WebView} from 'react-native-webview'
import {ModalProvider} from '@/overlays/modal-slot/ModalProvider'
import {links} from '@/platform/links'
import {PageContext} from '@/routing/screen'
import {analyticsService} from '@/core/analytics/analyticsService'
import {storeAfter, storeWrapper} from '@/store/testing/renderWithStore'
import {TermsWebView} from './TermsWebView'

jest.mock('@/platform/blur', () => ({Blur: () => null}))
jest.mock('@/overlays/document-viewer/usePDFLink', () => ({usePDFLink: () => ({handleViewPDF: jest.fn()})}))

const URL = 'https://zunto.example/terms/vql/html'
const modals = jest.spyOn(analyticsService, 'trackEvent')
const open = jest.spyOn(links, 'open').mockResolvedValue()

const draw = (isOnPage: boolean) => (
  <ModalProvider>
    <PageContext value={isOnPage}>
      <TermsWebView htmlURL={URL} pdfURL="" acceptButtonProps={{label: 'Accept'}} onTermsAccept={jest.fn()} />
    </PageContext>
  </ModalProvider>
)
let showPage: (isOnPage: boolean) => void
beforeEach(() => {
  const {rerender} = render(draw(true), {wrapper: storeWrapper(storeAfter())})
  showPage = (isOnPage) => rerender(draw(isOnPage))
})

const page = () => screen.UNSAFE_getByType(WebView).props
const canAccept = () => !screen.getByRole('button', {name: 'Accept'}).props.accessibilityState.disabled

const show = ({view, document}: {view: number; document: number}) => {
  const scroll = screen.UNSAFE_getByType(ScrollView)
  fireEvent(scroll, 'layout', {nativeEvent: {layout: {height: view}}})
  fireEvent(scroll, 'contentSizeChange', 320, 110)
  act(() => page().onMessage({nativeEvent: {data: String(document)}}))
  expect(canAccept()).toBe(false)
  fireEvent(scroll, 'contentSizeChange', 320, document + 110)
}

const scrollTo = (y: number) =>
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {nativeEvent: {contentOffset: {y}}})

test('a long document is read within 30 pixels of its end, and stays read', () => {
  show({view: 500, document: 1890})
  scrollTo(1469)
  expect(canAccept()).toBe(false)
  scrollTo(1470)
  expect(canAccept()).toBe(true)
  scrollTo(0)
  expect(canAccept()).toBe(true)
})

test('a document that fits is read at once', () => {
  show({view: 500, document: 300})
  expect(canAccept()).toBe(true)
})

test('only the document itself loads; web pages open outside, other links do nothing', () => {
  const load = (url: string) => page().onShouldStartLoadWithRequest({url})
  expect([URL, 'https://bank.example/', 'mailto:bank@example.com'].map(load)).toEqual([true, false, false])
  expect(open.mock.calls).toEqual([['https://bank.example/']])
})

test('a document that fails says so once, can’t be accepted unread, and loads again', async () => {
  modals.mockClear()
  act(() => page().onHttpError())
  act(() => page().onError())
  expect(modals.mock.calls.map(([, properties]) => properties?.name)).toEqual(['Uh oh!'])
  expect(canAccept()).toBe(false)
  const failed = screen.UNSAFE_getByType(WebView)
  fireEvent.press(screen.getByText('Try Again'))
  await waitFor(() => expect(screen.UNSAFE_getByType(WebView) === failed).toBe(false))
  show({view: 500, document: 300})
  expect(canAccept()).toBe(true)
})

test('a document that fails once people have gone on says so when they come back', () => {
  showPage(false)
  act(() => page().onError())
  expect(screen.queryByText('Uh oh!')).toBeNull()
  showPage(true)
  expect(screen.getByText('Uh oh!')).toBeTruthy()
})
