/*
 * Drives the provider through its context, as a page would: it sets content and handlers, asks for
 * a state, lets the animations run out on fake timers and looks at what can be seen. The steps
 * build on each other, since one sheet goes through the whole test.
 */
import {Text} from 'react-native'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {BottomSheetOpenState, useBottomSheet, type BottomSheet} from './BottomSheetContext'
import {BottomSheetProvider} from './BottomSheetProvider'

const {CLOSED, FULLY_OPEN, PEEKING} = BottomSheetOpenState

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const settle = () => act(() => jest.advanceTimersByTimeAsync(2000))

const sheet: {current?: BottomSheet} = {}
const Page = ({report}: {report: (value: BottomSheet) => void}) => {
  // Reports at every render, so sheet.current holds the state and functions of the latest one.
  report(useBottomSheet())
  return null
}

test('the sheet goes where it is asked to, and a close from the top leaves it closed', async () => {
  render(
    <BottomSheetProvider>
      <Page report={(value) => (sheet.current = value)} />
    </BottomSheetProvider>,
  )
  const goTo = async (state: BottomSheetOpenState) => {
    act(() => sheet.current?.animateBottomSheetToState(state))
    await settle()
  }
  const onNextPress = jest.fn(async () => {})
  act(() => {
    sheet.current?.setBottomSheetContent({
      peekContent: <Text>Great job!</Text>,
      explanationContent: (next) => <Text onPress={next}>Next Question</Text>,
      bottomSheetBackgroundColor: 'correctGreen',
    })
    sheet.current?.setOnNextPress(onNextPress)
    // Gets the state in which the header was pressed, so a press while peeking opens the sheet
    // fully.
    sheet.current?.setOnHeaderPressed((state) =>
      sheet.current?.animateBottomSheetToState(state === FULLY_OPEN ? PEEKING : FULLY_OPEN),
    )
  })
  // Content alone mounts nothing; the sheet must first be asked for.
  expect(screen.queryByText('Great job!')).toBeNull()

  await goTo(PEEKING)
  // The explanation is drawn while the sheet peeks, but with display none, and the query passes
  // over it.
  expect(screen.queryByText('Next Question')).toBeNull()
  fireEvent.press(screen.getByText('Great job!'))
  await settle()
  expect(sheet.current?.bottomSheetOpenState).toBe(FULLY_OPEN)
  fireEvent.press(screen.getByText('Next Question'))
  expect(onNextPress).toHaveBeenCalledTimes(1)

  // Asked for again in the very moment in which it has slid away.
  await goTo(PEEKING)
  act(() => sheet.current?.animateBottomSheetToState(CLOSED))
  // Both stand in one act, so React has not yet drawn the new request when the timers of these 50
  // ms fire.
  act(() => {
    sheet.current?.animateBottomSheetToState(PEEKING)
    jest.advanceTimersByTime(50)
  })
  await settle()
  expect(screen.getByText('Great job!')).toBeVisible()

  await goTo(CLOSED)
  expect(sheet.current?.bottomSheetOpenState).toBe(CLOSED)
  expect(screen.queryByText('Great job!')).toBeNull()
})
