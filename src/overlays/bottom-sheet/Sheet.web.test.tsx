/*
 * Plays a mouse on the sheet's header in a browser's document and checks that the click after a
 * drag doesn't count as a press, while a click without movement does. It runs on real timers.
 */
import {Text} from 'react-native'
import {act, fireEvent, render, screen} from '@testing-library/react'
import {BottomSheetOpenState, useBottomSheet, type BottomSheet} from './BottomSheetContext'
import {BottomSheetProvider} from './BottomSheetProvider'

// The test's document knows no place on the page.
Object.defineProperty(MouseEvent.prototype, 'pageX', {get: (): number => 50})
// The responder system measures movement by page positions, so these must follow clientY.
Object.defineProperty(MouseEvent.prototype, 'pageY', {
  get(this: MouseEvent) {
    return this.clientY
  },
})

const sheet: {current?: BottomSheet} = {}
const Page = ({report}: {report: (value: BottomSheet) => void}) => {
  report(useBottomSheet())
  return null
}

test('a drag of the header is no press of it', async () => {
  render(
    <BottomSheetProvider>
      <Page report={(value) => (sheet.current = value)} />
    </BottomSheetProvider>,
  )
  const onHeaderPressed = jest.fn()
  act(() => {
    sheet.current?.setOnHeaderPressed(onHeaderPressed)
    sheet.current?.setBottomSheetContent({
      peekContent: <Text>Great job!</Text>,
      explanationContent: () => null,
      bottomSheetBackgroundColor: 'correctGreen',
    })
    sheet.current?.animateBottomSheetToState(BottomSheetOpenState.PEEKING)
  })
  const header = screen.getByText('Great job!')
  const mouse = (clientY: number) => ({button: 0, buttons: 1, clientY})

  fireEvent.mouseDown(header, mouse(700))
  // The first move is already 10 away from the start, beyond the slop of 5, so the drag takes
  // over.
  for (const y of [690, 680, 670]) fireEvent.mouseMove(header, mouse(y))
  fireEvent.mouseUp(header, mouse(670))
  fireEvent.click(header, mouse(670))
  expect(onHeaderPressed).not.toHaveBeenCalled()

  // The drag is forgotten in a timer set on release; this later one lets it run first.
  await act(() => new Promise((done) => setTimeout(done)))
  fireEvent.mouseDown(header, mouse(700))
  fireEvent.mouseUp(header, mouse(700))
  fireEvent.click(header, mouse(700))
  expect(onHeaderPressed).toHaveBeenCalledTimes(1)
})
