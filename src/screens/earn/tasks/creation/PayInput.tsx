/*
 * Asks for the pay of a new task and passes it on to the confirmation step. The transfer limits
 * come from the store and are turned into a yup schema, against which the form checks the typed
 * amount. The label depends on the schedule chosen in an earlier step, so that step has to come
 * first.
 */
import {object} from 'yup'
import {Keyboard} from 'react-native'
import {amountField} from '@/components/amounts/amountField'
import {ZuntoInput} from '@/components/fields/ZuntoInput'
import {PageCard} from '@/components/PageCard'
import {SubmitButton} from '@/components/SubmitButton'
import {Form, useForm} from '@/core/form/Form'
import {formatAmountToCurrency} from '@/core/format/money'
import {getTransferLimitsConfig} from '@/store/appConfig/selectors'
import {transferBounds} from '@/store/appConfig/transferBounds'
import type {TransferLimitsConfig} from '@/store/appConfig/types'
import {RepeatSchedule} from '@/store/earn/types'
import {useAppSelector} from '@/store/hooks'
import {RepeatScheduleSummary} from './RepeatScheduleSummary'
import {TitleAndDetailsSummary} from './TitleAndDetailsSummary'
import type {TaskStepProps} from './types'

const PayInputValidationSchema = (transferLimits: TransferLimitsConfig) => {
  const {min, max} = transferBounds(transferLimits)
  // Both bounds are inclusive. With a min of 1 and a max of 500, the amounts 1 and 500 pass, 0.5
  // gets the first message and 501 the second.
  return object({
    payoutAmount: amountField(
      (amount) => [
        [amount >= min, `Minimum payment for a task is ${formatAmountToCurrency(min)}.`],
        [amount <= max, `Amount exceeds your limit of ${formatAmountToCurrency(max)} per task.`],
      ],
      'Payment is required',
    ),
  })
}

export const PayInput = ({formData, addToFormData, goToNextPage}: TaskStepProps) => {
  const transferLimits = useAppSelector(getTransferLimitsConfig)
  const form = useForm({
    initialValues: {payoutAmount: ''},
    schema: PayInputValidationSchema(transferLimits),
    onSubmit: (values) => {
      // The amount is stored before the page turns, because the confirmation reads it from the
      // gathered form data.
      addToFormData(values)
      // The field takes the focus by itself and the confirmation has no field, so the keyboard is
      // put away here.
      Keyboard.dismiss()
      goToNextPage()
    },
  })

  return (
    <Form form={form}>
      <PageCard>
        <TitleAndDetailsSummary {...formData} />
        <RepeatScheduleSummary {...formData} />
        <ZuntoInput
          name={form.name('payoutAmount')}
          label={formData.repeatSchedule === RepeatSchedule.WEEKLY ? 'Weekly Pay' : 'Pay'}
          placeholder="$1.00"
          isCurrency
          autoFocus
          keyboardType="decimal-pad"
          returnKeyType="next"
          onSubmitEditing={() => void form.submit()}
          style={{marginTop: 10}}
        />
        <SubmitButton mt={30} label="Next" />
      </PageCard>
    </Form>
  )
}
