/*
 * Shows the invited address and asks for the date of birth, the first answer of the sign-up.
 * DOBValidationSchema picks its rule from what the invitation says. DOBCard then stores the day
 * together with the email and memberId, so later steps find all three in formData.
 */
import {date, object} from 'yup'
import {ZuntoDatePicker} from '@/components/fields/ZuntoDatePicker'
import {PageCard} from '@/components/PageCard'
import {SubmitButton} from '@/components/SubmitButton'
import {DOBValidation} from '@/components/validations/DOBValidation'
import {Form, useForm} from '@/core/form/Form'
import {dateFormats, formatDate} from '@/core/format/dates'
import {Text} from '@/design-system/components/Text'
import {getAgeRestrictionConfig} from '@/store/appConfig/selectors'
import type {AgeRestriction} from '@/store/appConfig/types'
import {useAppSelector} from '@/store/hooks'
import type {AcceptStepProps} from './acceptInviteFormData'

const WRONG = 'Please make sure your date of birth is entered correctly'

interface DOBRule {
  childDateOfBirth?: string
  ageRestriction: AgeRestriction
}

/** The very day that the parent entered; where it isn't known, any child of the right age. */
const DOBValidationSchema = ({childDateOfBirth, ageRestriction: {MIN_AGE, MAX_AGE}}: DOBRule) => {
  // With an invited day of "2012-03-04", picking 4 March 2012 formats to the same text and passes,
  // while 5 March gives "2012-03-05" and fails. Comparing text leaves the time of day out of it.
  const rule = childDateOfBirth
    ? date().test(
        'isAsInvited',
        WRONG,
        (day) => formatDate(day, dateFormats.LONG_YEAR_MONTH_DAY) === childDateOfBirth,
      )
    : DOBValidation(MIN_AGE, MAX_AGE, WRONG)
  // Required is added to either rule with the same message, so a missing day and a wrong one read
  // alike.
  return object({dob: rule.required(WRONG)})
}

export const DOBCard = ({
  email,
  memberId,
  childDateOfBirth,
  addToFormData,
  goToNextPage,
}: AcceptStepProps) => {
  const ageRestriction = useAppSelector(getAgeRestrictionConfig)
  const form = useForm<{dob?: Date}>({
    initialValues: {},
    schema: DOBValidationSchema({childDateOfBirth, ageRestriction}),
    validateOnMount: true,
    onSubmit: ({dob}) => {
      addToFormData({dob, email, memberId})
      goToNextPage()
    },
  })

  return (
    <Form form={form}>
      <PageCard>
        <Text variant="body1-bold">Email</Text>
        <Text variant="body1-book" mt={5} mb={30}>
          {email}
        </Text>
        <ZuntoDatePicker
          name={form.name('dob')}
          label="Date of Birth"
          placeholder="Month, Day, Year"
          isPast
        />
        <SubmitButton mt={30} label="Next" disabled={email === ''} />
      </PageCard>
    </Form>
  )
}
