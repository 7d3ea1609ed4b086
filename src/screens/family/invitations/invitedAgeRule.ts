import {DOBValidation} from '@/components/validations/DOBValidation'
import {formatAges} from '@/core/format/ages'
import type {AgeRestriction} from '@/store/appConfig/types'

/** The date of birth of a child who may be invited. */
export const invitedAgeRule = ({MIN_AGE, MAX_AGE}: AgeRestriction) =>
  DOBValidation(MIN_AGE, MAX_AGE, `Zunto is only available to kids ${formatAges(MIN_AGE, MAX_AGE)}.`)
