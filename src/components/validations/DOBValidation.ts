import {date} from 'yup'
import {moment} from '@/core/format/dates'

/** A child's date of birth: today their age in whole years lies between the two, both included. */
export const DOBValidation = (minimumAge: number, maximumAge: number, message: string) =>
  date()
    .min(
      moment()
        .subtract(maximumAge + 1, 'years')
        .add(1, 'day')
        .startOf('day')
        .toDate(),
      message,
    )
    .max(moment().subtract(minimumAge, 'years').endOf('day').toDate(), message)
