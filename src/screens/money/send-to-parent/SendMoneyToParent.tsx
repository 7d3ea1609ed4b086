/*
 * Leads a child through sending money to the parent in three steps: enter the amount, confirm it,
 * read that it went. StepFlow carries the amount between the steps as formData, while the balance
 * comes from the store and reaches them through shared. The confirmation sends by useTransfer; a
 * refusal can put a newer balance into the store and lead back to the input, which then checks the
 * amount again.
 */
import type Decimal from 'decimal.js'
import {useEffect} from 'react'
import {object} from 'yup'
import {amountField} from '@/components/amounts/amountField'
import {ZuntoInput} from '@/components/fields/ZuntoInput'
import {type StepProps, StepFlow, type Step} from '@/components/form-flow/StepFlow'
import {TitleHeader} from '@/components/header/TitleHeader'
import {PageCard} from '@/components/PageCard'
import {SubmitButton} from '@/components/SubmitButton'
import {Form, useForm} from '@/core/form/Form'
import {formatAmountToCurrency} from '@/core/format/money'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {resetToTabs} from '@/routing/navigation'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {keyboard} from '@/platform/keyboard'
import {getTransferLimitsConfig} from '@/store/appConfig/selectors'
import {getBalance} from '@/store/cards/selectors'
import {setCardBalance} from '@/store/cards/setters'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {getCurrentUserCardId, getParent, getParentNicknameOrFirstName} from '@/store/members/selectors'
import {useFamily} from '@/store/members/useFamily'
import {Row, MoneyPageTitle, MoneySentCard} from '../pageParts'
import {getErrorProps} from '../refusals/toParent'
import type {TransferError} from '../refusals/TransferError'
import {useTransfer} from '../useTransfer'

/**
 * The first part is what the steps gather, the second what they are handed from outside. The
 * amount stays a string all the way, as useTransfer expects it.
 */
type ToParentStep = StepProps<{amount: string}, {childBalance: number}>

const SendMoneyToParentConfirmCard = ({
  childBalance,
  formData: {amount},
  goToNextPage,
  goToPreviousPage,
}: ToParentStep) => {
  const dispatch = useAppDispatch()
  const {openModal} = useModalSlot()
  const parent = useAppSelector(getParent)
  const accountId = useAppSelector(getCurrentUserCardId)

  // Stores the balance before the page changes, so that the input step can judge the amount by it.
  // A zero balance is stored too, since a Decimal object is truthy. Without a balance or a card id
  // this merely goes back.
  const goBackToAmount = (newBalance?: Decimal) => {
    if (newBalance && accountId) dispatch(setCardBalance({accountId, newBalance}))
    goToPreviousPage()
  }
  // The optional error serves two callers: useTransfer passes what the back end answered, and
  // sendToParent passes nothing.
  const refusal = (error?: TransferError) => getErrorProps(error, goBackToAmount)
  const {send, button} = useTransfer({amount, onSent: goToNextPage, refusal, onBack: goToPreviousPage})

  // The return value isn't used; the parent is read through getParent above and may still be
  // missing when the button is pressed.
  useFamily()
  // Without a parent there is no receiver, so nothing is sent and the modal opens directly.
  // Calling refusal without an error makes getErrorProps start from an empty object, which ends in
  // its general "Oops" message.
  const sendToParent = () => {
    if (parent) return send(parent.memberId)
    const content = refusal()
    openModal({name: content.title, component: <ErrorModal {...content} />})
  }

  return (
    <PageCard>
      <MoneyPageTitle>Confirm Transaction</MoneyPageTitle>
      <Row picture="walletSmall" label="Available Funds" value={formatAmountToCurrency(childBalance)} />
      <Row picture="money" label="Amount to Parent" value={formatAmountToCurrency(amount)} />
      <ZuntoButton label="Send Money To Parent" {...button} onPress={sendToParent} />
      <ZuntoButton mt={10} theme="secondary" label="Edit" onPress={goToPreviousPage} />
    </PageCard>
  )
}

/**
 * The defaults refuse every amount, as nothing is both above 0 and at most 0. With a balance of 30
 * and a max of 200, 30 passes and 31 breaks the balance rule; with a balance of 500, 250 breaks
 * only the max rule.
 */
export const SendMoneyToParentInputCardValidationSchema = (balance = 0, max = 200) =>
  object({
    amount: amountField((amount) => [
      [amount > 0, 'The minimum amount you can send to your parent is $0.01'],
      [amount <= balance, "You can't send more money than you have in your Smart Card."],
      [amount <= max, `You can't send more than ${formatAmountToCurrency(max)} per day. Please try again.`],
    ]),
  })

const SendMoneyToParentInputCard = ({
  childBalance,
  isPageShowing,
  addToFormData,
  goToNextPage,
}: ToParentStep) => {
  const {MAX_SEND_AMOUNT} = useAppSelector(getTransferLimitsConfig)
  // The empty string is the starting value, and validation on mount makes the form know from the
  // start that it isn't valid yet. The balance passed to the schema is the one of the current
  // render.
  const form = useForm({
    initialValues: {amount: ''},
    schema: SendMoneyToParentInputCardValidationSchema(childBalance, MAX_SEND_AMOUNT),
    validateOnMount: true,
    // The amount has to be in formData before the page changes, because the confirmation card
    // reads it from there, both to show it and to send it.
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
          name={form.name('amount')}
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

/**
 * The last step offers no way back to the confirmation: its one button resets to the tabs. The
 * amount shown is the one from formData, which is what was sent.
 */
const SendMoneyToParentSuccessCard = ({formData: {amount}}: ToParentStep) => {
  const parentName = useAppSelector(getParentNicknameOrFirstName)
  const button = {label: 'Back to Home', onPress: resetToTabs}
  return <MoneySentCard amount={amount} receiver={parentName} button={button} />
}

/**
 * The order of this array is the order of the flow. It sits outside the component, so StepFlow
 * receives the same array on every render.
 */
const steps: Step<{amount: string}, {childBalance: number}>[] = [
  {stepName: 'Send Money to Parent', component: SendMoneyToParentInputCard},
  {stepName: 'Confirm Send Money to Parent', component: SendMoneyToParentConfirmCard},
  {stepName: 'Success Send Money to Parent', component: SendMoneyToParentSuccessCard},
]

/** A child sends some of the own money back. */
export const SendMoneyToParent = () => {
  // Subscribing here makes a changed balance reach the steps through shared, without a copy in
  // formData that could grow old.
  const childBalance = useAppSelector(getBalance)
  return (
    <StepFlow
      title="Send Money To Parent"
      steps={steps}
      shared={{childBalance}}
      Header={TitleHeader}
      onClose={resetToTabs}
    />
  )
}
