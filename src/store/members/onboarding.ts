import {RegistrationStatus, UserType, type IDVRecord} from './types'

/** Whether a member is set up: a parent once onboarded, a child once activated. */
export const checkHasUserOnboardedOnZunto = (status?: RegistrationStatus, userType?: UserType) => {
  if (userType === UserType.Parent) return status === RegistrationStatus.onboarded
  if (userType === UserType.Child) return status === RegistrationStatus.activated
  return undefined
}

/** The valid attempt that was made first. */
export const getUsersLatestValidIDVData = (records: readonly IDVRecord[] = []) =>
  records.reduce<IDVRecord | undefined>((first, record) => {
    if (!record.isValid) return first
    if (!first) return record
    return record.createdAt && (!first.createdAt || record.createdAt < first.createdAt) ? record : first
  }, undefined)
