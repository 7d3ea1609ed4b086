/*
 * Calls the native view's navigation handler by hand, first as loading and then as loaded, and
 * expects the navigationType to be passed on in the first call only.
 */
import {render, screen} from '@testing-library/react-native'
import {WebView} from '.'

test('a page that has loaded names nothing that led to it', () => {
  const onPageChange = jest.fn()
  render(<WebView url="https://bank.example/" title="Bank" onPageChange={onPageChange} />)
  const report = (loading: boolean) =>
    screen.getByLabelText('Bank').props.onNavigationStateChange({
      url: 'https://bank.example/done',
      navigationType: 'other',
      loading,
    })
  report(true)
  report(false)
  expect(onPageChange.mock.calls).toEqual([
    [{url: 'https://bank.example/done', navigationType: 'other'}],
    [{url: 'https://bank.example/done'}],
  ])
})
