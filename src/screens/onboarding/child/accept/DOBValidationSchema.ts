import {date, object} from 'yup'
import {DOBValidation} from '@/components/validations/DOBValidation'
import {dateFormats, formatDate} from '@/core/format/dates'

const WRONG = 'Please make sure your date of birth is entered correctly'

interface DOBRule {
  childDateOfBirth?: string
  ageRestriction: {MIN_AGE: number; MAX_AGE: number}
}

/** The very day that the parent entered; where it isn't known, any child of the right age. */
export const DOBValidationSchema = ({childDateOfBirth, ageRestriction: {MIN_AGE, MAX_AGE}}: DOBRule) => {
  const rule = childDateOfBirth
    ? date().test(
        'isAsInvited',
        WRONG,
        (day) => formatDate(day, dateFormats.LONG_YEAR_MONTH_DAY) === childDateOfBirth,
      )
    : DOBValidation(MIN_AGE, MAX_AGE, WRONG)
  return object({dob: rule.required(WRONG)})
}
