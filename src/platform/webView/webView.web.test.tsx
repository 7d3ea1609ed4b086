/*
 * Sends made-up message events to the window and checks that only a well-formed one from the
 * component's own frame reaches onPageChange.
 */
import {render, screen} from '@testing-library/react'
import {WebView} from '.'

test('reports the pages of its own frame and of no other window', () => {
  const onPageChange = jest.fn()
  render(<WebView url="about:blank" title="Bank" onPageChange={onPageChange} />)
  const frame = screen.getByTitle<HTMLIFrameElement>('Bank')
  // A hand-made event lets the test pick the source, which a real postMessage would set by itself.
  const send = (source: Window | null, data: unknown) =>
    window.dispatchEvent(new MessageEvent('message', {source, data}))

  send(window, {type: 'zunto:page', url: 'https://forged.example/'})
  send(frame.contentWindow, {type: 'other', url: 'https://bank.example/'})
  send(frame.contentWindow, null)
  expect(onPageChange).not.toHaveBeenCalled()

  send(frame.contentWindow, {type: 'zunto:page', url: 'https://bank.example/', navigationType: 'click'})
  expect(onPageChange.mock.calls).toEqual([[{url: 'https://bank.example/', navigationType: 'click'}]])
})
