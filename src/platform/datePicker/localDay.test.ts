/*
 * Checks that days are reckoned in local time, by calendar fields and not by spans of hours.
 */
import {addDays, addMonths, daysOfMonth, fromDayText, startOfDay, toDayText} from './localDay'

test('a day stays the same day on this device', () => {
  const day = fromDayText('2012-07-09')
  expect([day?.getFullYear(), day?.getMonth(), day?.getDate(), day?.getHours()]).toEqual([2012, 6, 9, 0])
  expect(toDayText(new Date(2012, 6, 9, 23, 59))).toBe('2012-07-09')
  expect(startOfDay(new Date(2012, 6, 9, 23, 59))).toEqual(day)
  // An emptied date field gives no day rather than an invalid one.
  expect(fromDayText('')).toBeUndefined()
})

test('months and days are counted by the calendar', () => {
  // The 31st shows the shortening: February 2024 ends on the 29th, and two months back is 30
  // November of the year before.
  const endOfJanuary = new Date(2024, 0, 31)
  expect(toDayText(addMonths(endOfJanuary, 1))).toBe('2024-02-29')
  expect(toDayText(addMonths(endOfJanuary, -2))).toBe('2023-11-30')
  expect(toDayText(addDays(new Date(2024, 2, 9), 2))).toBe('2024-03-11')
  expect(daysOfMonth(new Date(2023, 1, 5)).map((day) => day.getDate())).toHaveLength(28)
})
