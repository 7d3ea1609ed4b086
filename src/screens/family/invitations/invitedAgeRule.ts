import {DOBValidation} from '@/components/validations/DOBValidation'

export interface AgeRestriction {
  MIN_AGE: number
  MAX_AGE: number
}

/** The date of birth of a child who may be invited. */
export const invitedAgeRule = ({MIN_AGE, MAX_AGE}: AgeRestriction) =>
  DOBValidation(
    MIN_AGE,
    MAX_AGE,
    `Zunto is only available to kids between ${MIN_AGE} and ${MAX_AGE} years old.`,
  )
