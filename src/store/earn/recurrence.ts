import {dateFormats, formatDate, type Moment} from '@/core/format/dates'
import {nextPayDayAfter} from './payDay'

interface Recurrence extends Record<string, unknown> {
  /** A day of the calendar, not a moment: it's the same one in every time zone. */
  start: string
  rules: {measure: 'daysOfWeek'; units: number[]}[]
}

const dayText = (day: Moment | Date) => formatDate(day, dateFormats.LONG_YEAR_MONTH_DAY)

export const onceOn = (day: Date): Recurrence => ({start: dayText(day), rules: []})

/** Every week on the given days, Saturday being 0, from the next week on. */
export const weeklyOn = (weekdayIndexes: readonly number[], today: string): Recurrence => ({
  start: dayText(nextPayDayAfter(today)),
  rules: [{measure: 'daysOfWeek', units: [...weekdayIndexes]}],
})

/** The days of a saved rule; none where it says nothing of them. */
export const daysOf = (saved?: Record<string, unknown>): number[] => {
  const [rule] = (saved?.rules ?? []) as Partial<Recurrence['rules'][number]>[]
  return (rule?.units ?? []).map(Number)
}
