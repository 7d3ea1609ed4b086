import moment from 'moment'

export const dateFormats = {
  LONG_MONTH_DAY_YEAR: 'MMMM D, YYYY',
  SHORT_MONTH_DAY_YEAR: 'MMM D, YYYY',
  LONG_YEAR_MONTH_DAY: 'YYYY-MM-DD',
  LONG_MONTH_DAY: 'MMMM D',
  LONG_WEEKDAY: 'dddd',
  SHORT_WEEKDAY: 'ddd',
  SHORT_WEEKDAY_SHORT_MONTH_DAY: 'ddd, MMM D',
  SHORT_WEEKDAY_LONG_MONTH_DAY: 'ddd, MMMM D',
  LONG_WEEKDAY_LONG_MONTH_DAY: 'dddd, MMMM D',
  DAY: 'D',
} as const

// Set here and not at start-up alone: whoever counts weeks gets ours, which begin on Saturday.
moment.updateLocale('en', {
  week: {dow: 6, doy: 12},
  calendar: {
    lastDay: '[Yesterday]',
    sameDay: '[Today]',
    nextDay: '[Tomorrow]',
    lastWeek: `[Last] ${dateFormats.LONG_WEEKDAY}`,
    nextWeek: dateFormats.LONG_WEEKDAY,
    sameElse: dateFormats.LONG_MONTH_DAY,
  },
})

export type {Moment} from 'moment'

/** Reads a "YYYY-MM-DD" as a day of this place, never as midnight in Greenwich. */
export {moment}

export const formatDate = (date: moment.MomentInput, format: string = dateFormats.LONG_MONTH_DAY_YEAR) =>
  moment(date).format(format)
