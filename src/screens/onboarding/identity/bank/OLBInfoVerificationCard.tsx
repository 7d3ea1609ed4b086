/*
 * Lets the parent read the bank's profile again and asks for an occupation title where the
 * occupation code calls for one. Small functions turn missing or differently shaped values into
 * rows to show and into a code; that code decides whether the extra input and its schema are used.
 * On Continue the occupation alone is added to the form data, as the names and the date of birth
 * are only shown here.
 */
import {object, string} from 'yup'
import {ZuntoInput} from '@/components/fields/ZuntoInput'
import {PageCard} from '@/components/PageCard'
import {SubmitButton} from '@/components/SubmitButton'
import {Form, useForm} from '@/core/form/Form'
import {formatDate} from '@/core/format/dates'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {useAppSelector} from '@/store/hooks'
import {currentUserState} from '@/store/members/selectors'
import type {UserKYCData} from '@/store/parent/types'
import {OTHER_SPECIFY, isSpecifyForOccupationCode} from '../questions/occupationCodes'
import type {BankStepProps} from './types'

/**
 * Occupation may be an object or a plain value. An object with jobTitle 'Baker' reads as Baker,
 * one without a title as its short description, and a plain 'Baker' as itself. The first test is
 * needed because typeof null is 'object' too.
 */
const occupationOf = ({occupation}: UserKYCData) =>
  occupation && typeof occupation === 'object'
    ? occupation.jobTitle || occupation.occupationShortDescription
    : occupation

/** What the bank knows, as the parent reads it again: label and value. */
const reviewRows = (profile: UserKYCData): [string, string][] => [
  ['First Name', profile.firstName || 'N/A'],
  ['Last Name', profile.lastName || 'N/A'],
  ['Date of Birth', profile.dateOfBirth ? formatDate(profile.dateOfBirth) : 'N/A'],
  ['Occupation', occupationOf(profile) || 'N/A'],
]

/**
 * An object's own code wins, and the separate occupationCode isn't tried even if the object has
 * none; OTHER_SPECIFY fills in for either.
 */
const occupationCodeOf = ({occupation, occupationCode}: UserKYCData) =>
  (occupation && typeof occupation === 'object' ? occupation.occupationCode : occupationCode) || OTHER_SPECIFY

/**
 * Only the letters a to z pass, in either case: 'Baker' is accepted, 'Taxi Driver' fails for its
 * space and 'Café' for its accent.
 */
const CustomOccupationInputValidationSchema = object({
  customOccupation: string()
    .required('Required')
    .matches(/^[a-z]+$/i, 'Your occupation name cannot have special characters, spaces, or numbers.'),
})

const Row = ({label, value}: {label: string; value: string}) => (
  <Box>
    <Text variant="body1-bold">{label}</Text>
    <Text variant="h2">{value}</Text>
  </Box>
)

/** The bank's profile, which only the bank can correct. */
export const OLBInfoVerificationCard = ({userKYCData, addToFormData, goToNextPage}: BankStepProps) => {
  // The store's copy comes first; what the screen was given steps in only when that is null or
  // undefined.
  const profile = useAppSelector((state) => currentUserState(state)?.kyc) ?? userKYCData
  const occupationCode = occupationCodeOf(profile)
  const needsTitle = isSpecifyForOccupationCode(occupationCode)
  const form = useForm({
    initialValues: {customOccupation: ''},
    schema: needsTitle ? CustomOccupationInputValidationSchema : undefined,
    validateOnMount: true,
    onSubmit: ({customOccupation}) => {
      addToFormData({occupation: {occupationCode, jobTitle: customOccupation.trim()}})
      goToNextPage()
    },
  })

  return (
    <Form form={form}>
      <PageCard gap={20}>
        <Text variant="body1-book">
          Please review the below information from VQL Online Banking and ensure it's correct and up to date.
        </Text>
        {reviewRows(profile).map(([label, value]) => (
          <Row key={label} label={label} value={value} />
        ))}
        {needsTitle ? (
          <ZuntoInput
            name={form.name('customOccupation')}
            label="Please Specify Occupation"
            placeholder="Please specify your occupation"
            returnKeyType="next"
            trimWhiteSpace
          />
        ) : null}
        <Text variant="body1-book">
          If any of the above information is inaccurate, please go to VQL Online Banking to update it.
        </Text>
        <SubmitButton label="Continue" />
      </PageCard>
    </Form>
  )
}
