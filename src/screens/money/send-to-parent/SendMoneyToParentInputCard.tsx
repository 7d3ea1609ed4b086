/*
 * Asks a child for the amount to send to the parent and checks it against the card balance and the
 * configured maximum. A valid amount goes into formData and the flow moves on to the next step.
 */
import {useEffect} from 'react'
import {object} from 'yup'
import {PageCard} from '@/components/PageCard'
import {ZuntoInput} from '@/components/fields/ZuntoInput'
import {SubmitButton} from '@/components/SubmitButton'
import {Form, useForm} from '@/core/form/Form'
import {formatAmountToCurrency} from '@/core/format/money'
import {keyboard} from '@/platform/keyboard'
import {getTransferLimitsConfig} from '@/store/appConfig/selectors'
import {useAppSelector} from '@/store/hooks'
import {amountField} from '@/components/amounts/amountField'
import {Row} from '../pageParts'
import type {ToParentStep} from './steps'

/**
 * Each pair holds a condition and the message for when it fails. With a balance of 30 and a max of
 * 200, 30 passes and 31 is more than the card holds. Called without arguments, the schema accepts
 * no amount at all, since the balance then counts as 0.
 */
export const SendMoneyToParentInputCardValidationSchema = (balance = 0, max = 200) =>
  object({
    amount: amountField((amount) => [
      [amount > 0, 'The minimum amount you can send to your parent is $0.01'],
      [amount <= balance, "You can't send more money than you have in your Smart Card."],
      [amount <= max, `You can't send more than ${formatAmountToCurrency(max)} per day. Please try again.`],
    ]),
  })

export const SendMoneyToParentInputCard = ({
  childBalance,
  isPageShowing,
  addToFormData,
  goToNextPage,
}: ToParentStep) => {
  // Only the maximum is taken from the configuration; the lower bound is fixed in the schema as
  // anything above zero.
  const {MAX_SEND_AMOUNT} = useAppSelector(getTransferLimitsConfig)
  const form = useForm({
    initialValues: {amount: ''},
    schema: SendMoneyToParentInputCardValidationSchema(childBalance, MAX_SEND_AMOUNT),
    validateOnMount: true,
    // Saving comes before goToNextPage, as later steps read the amount from formData and not from
    // this form.
    onSubmit: (values) => {
      addToFormData(values)
      keyboard.dismiss()
      goToNextPage()
    },
  })
  // The confirmation may have learned that there is less on the card.
  useEffect(() => void form.validate(), [form, isPageShowing, childBalance])

  return (
    <Form form={form}>
      <PageCard>
        <Row picture="walletSmall" label="Available Funds" value={formatAmountToCurrency(childBalance)} />
        <ZuntoInput
          name="amount"
          label="I Want to Send"
          placeholder="$1.00"
          keyboardType="numeric"
          returnKeyType="next"
          onSubmitEditing={() => void form.submit()}
          isCurrency
          autoFocus
        />
        <SubmitButton mt={30} label="Continue" />
      </PageCard>
    </Form>
  )
}
