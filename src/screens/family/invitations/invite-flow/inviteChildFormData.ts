/*
 * Defines the data that the invitation pages share and its two ways out: the request for the back
 * end and the labelled rows for the parent. The rows leave out empty values, so a skipped nickname
 * is not shown.
 */
import type {StepProps} from '@/components/form-flow/StepFlow'
import {dateFormats, formatDate} from '@/core/format/dates'
import type {ChildInviteRequest} from '@/store/invitations/types'

/** What the pages of the flow gather. */
export interface InviteChildFormData {
  firstname: string
  lastname: string
  nickname: string
  dob: Date
  email: string
  /**
   * Serves only the comparison on the email page; neither function below reads it.
   */
  confirmEmail: string
  /**
   * Stays undefined when the flow runs without the card page.
   */
  physicalCardRequested?: boolean
}

export type InviteStepProps = StepProps<InviteChildFormData>

/**
 * Renames the keys and turns the Date into a string in the format the request uses.
 */
export const formatInviteChildData = ({
  firstname,
  lastname,
  nickname,
  dob,
  email,
  physicalCardRequested,
}: InviteChildFormData): ChildInviteRequest => ({
  firstName: firstname,
  lastName: lastname,
  nickName: nickname,
  dateOfBirth: formatDate(dob, dateFormats.LONG_YEAR_MONTH_DAY),
  email,
  physicalCardRequested,
})

/** The rows that a parent checks before the invitation goes out. */
export const getPresentationInviteChildData = ({
  firstname,
  lastname,
  nickname,
  dob,
  email,
}: InviteChildFormData) =>
  [
    {label: 'First Name', value: firstname},
    {label: 'Last Name', value: lastname},
    {label: 'Nickname (optional)', value: nickname},
    {label: 'Date of Birth', value: formatDate(dob)},
    {label: 'Email', value: email},
  ].filter(({value}) => value !== '')
