import {dateFormats, formatDate, moment, type Moment} from '@/core/format/dates'

/**
 * Today's local date as text. What depends on the clock here changes at midnight and at no other time.
 * Components read it as a selector: what they compute from the clock themselves is computed only once.
 */
export const today = () => formatDate(moment(), dateFormats.LONG_YEAR_MONTH_DAY)

/** The first Saturday after the given day. */
export const nextPayDayAfter = (day: Moment | string) => moment(day).add(7, 'days').startOf('week')

/** The Saturday, in Greenwich, of the week in which a pay day's result was made. */
export const payDateOfResult = (createdAt: string) => {
  const created = moment.utc(createdAt)
  return created.isValid() ? created.startOf('week').format(dateFormats.LONG_YEAR_MONTH_DAY) : undefined
}
