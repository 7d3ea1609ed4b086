import {fromDayText, startOfDay, toDayText} from './localDay'

test('a day stays the same day on this device', () => {
  const day = fromDayText('2012-07-09')
  expect([day?.getFullYear(), day?.getMonth(), day?.getDate(), day?.getHours()]).toEqual([2012, 6, 9, 0])
  expect(toDayText(new Date(2012, 6, 9, 23, 59))).toBe('2012-07-09')
  expect(startOfDay(new Date(2012, 6, 9, 23, 59))).toEqual(day)
  expect(fromDayText('')).toBeUndefined()
})
