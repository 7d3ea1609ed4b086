import {dateFormats, formatDate, moment} from '@/core/format/dates'

/** Saturday to Friday, as weeks are here: "Sat", "Sun" ... */
export const weekdays = Array.from({length: 7}, (_, index) =>
  formatDate(moment().startOf('week').add(index, 'days'), dateFormats.SHORT_WEEKDAY),
)

/** The day's place in the week, Saturday being 0. */
export const weekdayOf = (day: string) => moment(day, dateFormats.LONG_YEAR_MONTH_DAY).weekday()
