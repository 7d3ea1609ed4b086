/*
 * Walks a parent through setting or changing a child's weekly allowance. A new allowance passes
 * through explanation, amount and confirmation, while an edit starts at the amount. The amount
 * step adds its value to the flow's form data, and the confirmation reads it from there and saves
 * it. The child and the mode come from the screen's params and reach the steps as shared props. A
 * successful save resets the navigation to the success screen.
 */
import {object} from 'yup'
import {amountField} from '@/components/amounts/amountField'
import {ButtonAmounts} from '@/components/amounts/ButtonAmounts'
import {StepFlow, type Step, type StepProps} from '@/components/form-flow/StepFlow'
import {TitleHeader} from '@/components/header/TitleHeader'
import {PageCard} from '@/components/PageCard'
import {RequestButton} from '@/components/RequestButton'
import {SubmitButton} from '@/components/SubmitButton'
import {Form, useForm, useFormState} from '@/core/form/Form'
import {dateFormats, formatDate, moment} from '@/core/format/dates'
import {formatAmountToCurrency} from '@/core/format/money'
import {nickNameOrFirstName} from '@/core/format/names'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {reset, popToTop} from '@/routing/navigation'
import {useScreenParams} from '@/routing/screen'
import {uhOhModal} from '@/overlays/modal-contents/uhOhModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {getTransferLimitsConfig} from '@/store/appConfig/selectors'
import {transferBounds} from '@/store/appConfig/transferBounds'
import type {TransferLimitsConfig} from '@/store/appConfig/types'
import {setChildAllowance} from '@/store/earn/allowanceActions'
import {today} from '@/store/earn/payDay'
import {useAppSelector} from '@/store/hooks'
import {getChildById} from '@/store/members/selectors'
import type {Member} from '@/store/members/types'
import {useServerAction} from '@/store/requests/useServerAction'
import {AllowanceSummary} from './AllowanceSummary'

type AllowanceData = {amount: number}
/**
 * childData may be missing when the store has no such child. It serves for the name only; the
 * saving goes by childMemberId.
 */
type AllowanceShared = {childMemberId: string; childData?: Member; isEditMode: boolean}
type AllowanceStepProps = StepProps<AllowanceData, AllowanceShared>
type AllowanceStep = Step<AllowanceData, AllowanceShared>

/**
 * Both bounds are allowed amounts. With a min of 1 and a max of 50, both 1 and 50 pass, 0.5 gets
 * the first message and 51 the second. The bounds come from the app's config, so the messages
 * follow it.
 */
const SetAllowanceAmountCardValidationSchema = ({transferLimits}: {transferLimits: TransferLimitsConfig}) => {
  const {min, max} = transferBounds(transferLimits)
  return object({
    amount: amountField(
      (amount) => [
        [amount >= min, `Amount cannot be less than ${formatAmountToCurrency(min)}.`],
        [amount <= max, `Amount exceeds your limit of ${formatAmountToCurrency(max)} per weekly allowance.`],
      ],
      'Amount is required',
    ),
  })
}

/** The amount starts empty, also when there is an allowance already. */
const SetAllowanceAmountCard = ({childData, addToFormData, goToNextPage}: AllowanceStepProps) => {
  const transferLimits = useAppSelector(getTransferLimitsConfig)
  // Zero stands for nothing entered: the Next button is disabled as long as the amount is 0.
  const form = useForm({
    initialValues: {amount: 0},
    schema: SetAllowanceAmountCardValidationSchema({transferLimits}),
    // The amount is added before the page is turned, because the confirmation reads it from
    // formData.
    onSubmit: (values) => {
      addToFormData(values)
      goToNextPage()
    },
  })
  // Picks out just the two values this step shows, the amount for the button and the error for the
  // field.
  const {amount, error} = useFormState(form, ({values, errors}) => ({
    amount: values.amount,
    error: errors.amount,
  }))

  // The keyboard can submit as well, without the Next button, so the disabled button alone doesn't
  // keep a wrong amount out. That is up to the schema.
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

/** Explains pay day before the first allowance is set. */
const SetAllowanceCard = ({goToNextPage}: AllowanceStepProps) => {
  const day = useAppSelector(today)
  // endOf changes the moment it is called on, so moment(day) makes a separate one first. Which day
  // ends the week depends on moment's locale: Saturday if weeks start on Sunday, Sunday if they
  // start on Monday. Only the weekday is taken from it; the time in the sentence is fixed text.
  const deadline = formatDate(moment(day).endOf('week'), dateFormats.LONG_WEEKDAY)
  return (
    <PageCard alignItems="center">
      <Image source="setAllowanceNew" width={100} height={100} />
      <Text variant="h2" accessibilityRole="header" mt={20} mb={20}>
        Weekly Allowance
      </Text>
      <Text variant="body1-book" textAlign="center" mb={30}>
        Allowance is paid out on <Text variant="body1-bold">Pay Day</Text>, which is every{' '}
        <Text variant="body1-bold">Saturday</Text>.{'\n\n'}Adjustments need to be made by{' '}
        <Text variant="body1-bold">{deadline}, 11:59PM</Text>.
      </Text>
      <ZuntoButton width="100%" label="Next" onPress={goToNextPage} />
    </PageCard>
  )
}

const SetAllowanceConfirm = ({
  childMemberId,
  childData,
  isEditMode,
  formData: {amount},
}: AllowanceStepProps) => {
  // A refused save opens a modal over the flow and resets nothing, so the amount entered is kept.
  const {openModal} = useModalSlot()
  const request = useServerAction(setChildAllowance)
  // Handed to the next screen as a param, since the reset leaves this flow and its title behind.
  const headerTitle = isEditMode ? 'Edit Allowance' : 'Set Allowance'
  return (
    <PageCard>
      <Text variant="h2" accessibilityRole="header" textAlign="center" mb={30}>
        Set weekly allowance for {nickNameOrFirstName(childData)}
      </Text>
      <AllowanceSummary amount={amount} dateLabel="Starts on:" />
      {isEditMode ? (
        <Text variant="body1-book" textAlign="center" mb={10}>
          We will notify your child that their weekly allowance has been changed.
        </Text>
      ) : null}
      <RequestButton
        mt={10}
        label="Save"
        request={request}
        onPress={() => void request.run(childMemberId, amount)}
        // In place of the flow, so that no way back leads to a second saving.
        onDone={() =>
          reset({name: 'SetAllowanceAfterConfirm', params: {childMemberId, edit: isEditMode, headerTitle}})
        }
        onRefused={() => openModal(uhOhModal)}
      />
    </PageCard>
  )
}

/**
 * The first step hides the secondary element and leaves the primary one unset. Later steps show
 * both.
 */
const isFirst = {showSecondaryElement: false}
const isLater = {showPrimaryElement: true, showSecondaryElement: true}

const explanation: AllowanceStep = {stepName: 'Set Allowance', component: SetAllowanceCard, ...isFirst}
/**
 * Has no flags yet, because its place differs: it is second for a new allowance and first for an
 * edit. The lists below add the flags that fit.
 */
const amount = {stepName: 'Set Allowance Amount', component: SetAllowanceAmountCard}
const confirmation: AllowanceStep = {
  stepName: 'Set Allowance Confirmation',
  component: SetAllowanceConfirm,
  ...isLater,
}

/**
 * The order here is the order of the flow. The amount has to come before the confirmation, which
 * has nothing to save without it.
 */
const newSteps: AllowanceStep[] = [explanation, {...amount, ...isLater}, confirmation]
const editSteps: AllowanceStep[] = [{...amount, ...isFirst}, confirmation]

/** Sets a child's weekly allowance, or changes it. */
export const SetAllowance = () => {
  // Without the edit param the screen sets a new allowance, explanation included.
  const {childMemberId, edit = false} = useScreenParams('SetAllowance')
  const childData = useAppSelector((state) => getChildById(state, childMemberId))
  return (
    <StepFlow
      title={edit ? 'Edit Allowance' : 'Set Allowance'}
      steps={edit ? editSteps : newSteps}
      shared={{childMemberId, childData, isEditMode: edit}}
      Header={TitleHeader}
      onClose={popToTop}
    />
  )
}
