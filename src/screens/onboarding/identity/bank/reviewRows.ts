/*
 * Turns the parent's KYC data into label and value pairs and picks the occupation code, whether
 * the occupation is an object or a plain value.
 */
import {formatDate} from '@/core/format/dates'
import type {UserKYCData} from '@/store/parent/types'
import {OTHER_SPECIFY} from '../questions/occupationCodes'

/**
 * An empty jobTitle gives way to the short description.
 */
const occupationOf = ({occupation}: UserKYCData) =>
  occupation && typeof occupation === 'object'
    ? occupation.jobTitle || occupation.occupationShortDescription
    : occupation

/** What the bank knows, as the parent reads it again: label and value. */
export const reviewRows = (profile: UserKYCData): [string, string][] => [
  ['First Name', profile.firstName || 'N/A'],
  ['Last Name', profile.lastName || 'N/A'],
  ['Date of Birth', profile.dateOfBirth ? formatDate(profile.dateOfBirth) : 'N/A'],
  ['Occupation', occupationOf(profile) || 'N/A'],
]

/**
 * An object without a code ends as OTHER_SPECIFY; the profile's own occupationCode isn't tried
 * then.
 */
export const occupationCodeOf = ({occupation, occupationCode}: UserKYCData) =>
  (occupation && typeof occupation === 'object' ? occupation.occupationCode : occupationCode) || OTHER_SPECIFY
