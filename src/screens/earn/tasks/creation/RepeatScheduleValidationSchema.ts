/*
 * Checks a schedule by its choice: a one-off task needs a date, a weekly one at least one day.
 */
import {array, date, number, object, string} from 'yup'
import {moment} from '@/core/format/dates'
import {RepeatSchedule} from '@/store/earn/types'

const {ONCE, WEEKLY} = RepeatSchedule

export const RepeatScheduleValidationSchema = object({
  repeatSchedule: string().oneOf([ONCE, WEEKLY]).required(),
  completeBy: date().when('repeatSchedule', {
    is: ONCE,
    // The time of day does not count against a pick: anything from 00:00 today onwards passes.
    then: (day) =>
      day
        .required()
        .test(
          'not past',
          'Task needs to be in the future',
          (picked) => !picked || !moment(picked).isBefore(moment().startOf('day')),
        ),
  }),
  weekdayIndexes: array(number().required()).when('repeatSchedule', {
    is: WEEKLY,
    then: (days) => days.min(1),
  }),
})
