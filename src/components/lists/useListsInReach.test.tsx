/*
 * Checks when a page draws more rows, by sending it the scroll, layout and content size events of
 * a real scroll view. `AnimatedScrollView` receives them, and `Rows` shows what the hook lets
 * through.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Text} from 'react-native'
import {AnimatedScrollView} from '../AnimatedScrollView'
import {useListsInReach} from './useListsInReach'

const rows = (name: string, count: number) => Array.from({length: count}, (_, index) => `${name} ${index}`)
/**
 * 52 rows in all, with a tiny list in the middle, so that batches of 12 run across the borders
 * between lists.
 */
const LISTS = [rows('active', 30), rows('overdue', 2), rows('done', 20)]

const Rows = () => useListsInReach(...LISTS).map((list) => list.map((row) => <Text key={row}>{row}</Text>))

test('a long page draws its first rows, and the next ones, in their order, as its end comes near', () => {
  render(
    <AnimatedScrollView testID="page">
      <Rows />
    </AnimatedScrollView>,
  )
  const drawn = () => screen.getAllByText(/ \d+$/).map(({props}) => props.children)
  const scroll = (y: number, height: number) =>
    act(() =>
      fireEvent.scroll(screen.getByTestId('page'), {
        nativeEvent: {contentOffset: {y}, contentSize: {height}, layoutMeasurement: {height: 500}},
      }),
    )

  const before = drawn()
  expect(before).toEqual(LISTS[0].slice(0, before.length))
  expect(before.length).toBeLessThan(20)
  // The window ends at 600 of 5000, far from the end, so nothing may be added.
  scroll(100, 5000)
  expect(drawn()).toEqual(before)
  scroll(4000, 5000)
  expect(drawn().length).toBeGreaterThan(before.length)
  // From 24 rows, three more batches of 12 reach 60, enough for all 52; ten rounds leave some to
  // spare.
  for (let time = 0; time < 10; time += 1) scroll(4000, 5000)
  expect(drawn()).toEqual(LISTS.flat())
})

test('a window that is higher than the first rows gets more of them, since there is nothing to scroll', () => {
  render(
    <AnimatedScrollView testID="page">
      <Rows />
    </AnimatedScrollView>,
  )
  const count = () => screen.getAllByText(/ \d+$/).length
  const page = screen.getByTestId('page')
  const before = count()
  fireEvent(page, 'layout', {nativeEvent: {layout: {height: 1900}}})
  // Content of 1200 doesn't fill a window of 1900, so no scrolling could ask for more.
  fireEvent(page, 'contentSizeChange', 400, 1200)
  expect(count()).toBeGreaterThan(before)
  const more = count()
  fireEvent(page, 'contentSizeChange', 400, 2400)
  expect(count()).toBe(more)
})
