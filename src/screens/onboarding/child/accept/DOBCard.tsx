import {ZuntoDatePicker} from '@/components/fields/ZuntoDatePicker'
import {PageCard} from '@/components/PageCard'
import {SubmitButton} from '@/components/SubmitButton'
import {Form, useForm} from '@/core/form/Form'
import {Text} from '@/design-system/components/Text'
import {getAgeRestrictionConfig} from '@/store/appConfig/selectors'
import {useAppSelector} from '@/store/hooks'
import type {AcceptStepProps} from './acceptInviteFormData'
import {DOBValidationSchema} from './DOBValidationSchema'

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
        <ZuntoDatePicker name="dob" label="Date of Birth" placeholder="Month, Day, Year" isPast />
        <SubmitButton mt={30} label="Next" disabled={email === ''} />
      </PageCard>
    </Form>
  )
}
