import {date} from 'yup'
import {moment} from '@/core/format/dates'

/** A child's date of birth: today their age in whole years lies between the two, both included, where they are known. */
export const DOBValidation = (
  minimumAge: number | undefined,
  maximumAge: number | undefined,
  message: string,
) => {
  const latest = moment()
    .subtract(minimumAge ?? 0, 'years')
    .endOf('day')
  const rule = date().max(latest.toDate(), message)
  if (!maximumAge) return rule
  const earliest = moment()
    .subtract(maximumAge + 1, 'years')
    .add(1, 'day')
    .startOf('day')
  return rule.min(earliest.toDate(), message)
}
