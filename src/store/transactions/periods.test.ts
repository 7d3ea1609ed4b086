/*
 * Checks that records are grouped by local week or day, comparing each section's index, title and
 * joined transaction ids. The ids are positions in the input list, so '0 2' means that the first
 * and third dates share a section.
 */
import {groupTransactionByWeek, groupTransactionsByDay} from './periods'
import type {Transaction} from './types'

const posted = (...dates: string[]) =>
  dates.map((postedDate, index) => ({transactionId: `${index}`, postedDate}) as Transaction)
const read = (sections: ReturnType<typeof groupTransactionByWeek>) =>
  sections.map(({title, data, index}) => [
    index,
    title,
    data.map(({transactionId}) => transactionId).join(' '),
  ])

test('weeks run from Saturday to Friday, and stand where their first transaction does', () => {
  // Out of order on purpose: March 12 comes after a February date yet joins March 10 in the first
  // section. Noon UTC stays on the same calendar day in most time zones.
  const dates = [
    '2021-03-10T12:00',
    '2021-02-28T12:00',
    '2021-03-12T12:00',
    '2017-01-05T12:00',
    '2016-12-30T12:00',
  ]
  expect(read(groupTransactionByWeek(posted(...dates)))).toEqual([
    [0, 'MARCH 6 - 12', '0 2'],
    [1, 'FEBRUARY 27 - MARCH 5', '1'],
    [2, 'DECEMBER 31 - JANUARY 6', '3'],
    [3, 'DECEMBER 24 - 30', '4'],
  ])
})

test('last year’s payment doesn’t stand under today’s heading', () => {
  // Both 2021 payments start the same local day and share a section; the one from 2022 has an
  // equal title but another start, so it stands alone.
  const dates = ['2022-03-05T12:00', '2021-03-05T15:00', '2021-03-05T12:00', '']
  expect(read(groupTransactionsByDay(posted(...dates)))).toEqual([
    [0, 'MARCH 5', '0'],
    [1, 'MARCH 5', '1 2'],
    [2, '', '3'],
  ])
})
