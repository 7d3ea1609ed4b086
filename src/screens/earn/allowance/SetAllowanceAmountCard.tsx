/*
 * Asks for the weekly amount and hands it to the next step of the flow. The form holds the number:
 * the buttons write it with setValue, and useFormState reads it back to show the error and to
 * enable Next. Submitting from the keyboard goes through the same form as the button.
 */
import {ButtonAmounts} from '@/components/amounts/ButtonAmounts'
import {PageCard} from '@/components/PageCard'
import {SubmitButton} from '@/components/SubmitButton'
import {Form, useForm, useFormState} from '@/core/form/Form'
import {nickNameOrFirstName} from '@/core/format/names'
import {Text} from '@/design-system/components/Text'
import {getTransferLimitsConfig} from '@/store/appConfig/selectors'
import {useAppSelector} from '@/store/hooks'
import type {AllowanceStepProps} from './SetAllowance'
import {SetAllowanceAmountCardValidationSchema} from './SetAllowanceAmountCardValidationSchema'

/** The amount starts empty, also when there is an allowance already. */
export const SetAllowanceAmountCard = ({childData, addToFormData, goToNextPage}: AllowanceStepProps) => {
  const transferLimits = useAppSelector(getTransferLimitsConfig)
  // Zero stands for nothing chosen yet. It is falsy, so Next stays disabled until a button or the
  // input sets an amount.
  const form = useForm({
    initialValues: {amount: 0},
    schema: SetAllowanceAmountCardValidationSchema({transferLimits}),
    onSubmit: (values) => {
      // Stored before the page turns, because the confirming step reads the amount from formData.
      addToFormData(values)
      goToNextPage()
    },
  })
  const {amount, error} = useFormState(form, ({values, errors}) => ({
    amount: values.amount,
    error: errors.amount,
  }))

  return (
    <Form form={form}>
      <PageCard>
        <Text variant="h2" accessibilityRole="header" textAlign="center" mb={30}>
          Set weekly allowance for {nickNameOrFirstName(childData)}
        </Text>
        <ButtonAmounts
          large
          error={error}
          onChange={(amount) => form.setValue('amount', amount)}
          onSubmitEditing={() => void form.submit()}
        />
        <SubmitButton mt={10} label="Next" disabled={!amount} />
      </PageCard>
    </Form>
  )
}
