/*
 * Leads through a withdrawal in three steps: enter the amount, confirm it, see that the money was
 * sent. The steps share the form data, from which the later two read the amount, while the e-mail
 * address comes from the store. Confirming places the order through useOrder. Success moves on to
 * the last step, and a refusal becomes the modal that fits its error type.
 */
import {StepFlow, type Step} from '@/components/form-flow/StepFlow'
import {moneyOrdered} from '@/components/orders/orderWords'
import {useOrder} from '@/components/orders/useOrder'
import {PageCard} from '@/components/PageCard'
import {RequestButton} from '@/components/RequestButton'
import {formatAmountToCurrency} from '@/core/format/money'
import {useIntercom} from '@/store/members/useIntercom'
import {Text} from '@/design-system/components/Text'
import {navigate} from '@/routing/navigation'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {useAppSelector} from '@/store/hooks'
import {currentUserState} from '@/store/members/selectors'
import type {Customer} from '@/store/orders/changeOnce'
import {unknownEndOf} from '@/store/orders/fate'
import {requestWithdrawal} from '@/store/withdrawFunds/actions'
import {getWithdrawFundsSecurityAnswer} from '@/store/withdrawFunds/selectors'
import {WithdrawalRequestErrorEnum, type WithdrawalErrorBody} from '@/store/withdrawFunds/types'
import {Row, SecurityAnswer, MoneyPageTitle, MoneySentCard} from '../pageParts'
import {
  DailyAmountErrorModal,
  DailyLimitErrorModal,
  MonthlyAmountErrorModal,
  MonthlyLimitErrorModal,
  UnsuccessfulErrorModal,
} from './errorModals'
import {RequestWithdrawal} from './RequestWithdrawal'
import type {Withdrawal, WithdrawStep} from './steps'

const backToHome = () => navigate('ParentHomeStack')

/**
 * Turns a refused withdrawal into the name and component that openModal takes. The error type
 * alone picks the modal; `failure` is read just in the default branch, where unknownEndOf decides
 * whether the outcome has to be called unknown.
 */
const refusalOf = (
  error: Partial<WithdrawalErrorBody> | undefined,
  askSupport: () => void,
  failure: unknown,
) => {
  // The back end's one `limit` field means a number of withdrawals for the two limit errors and a
  // sum of money for the two amount errors, hence two sets of props. A limit of 3 with
  // DAILY_LIMIT_ERROR reads as 3 withdrawals per day, a limit of 500 with DAILY_AMOUNT_ERROR as a
  // sum of 500.
  const count = {onPress: backToHome, withdrawalOccurenceLimit: error?.limit}
  const sums = {withdrawalAmountLimit: error?.limit, exceededAmount: error?.exceededAmount}
  switch (error?.type) {
    case WithdrawalRequestErrorEnum.DAILY_LIMIT_ERROR:
      return {name: 'Daily limit reached', component: <DailyLimitErrorModal {...count} />}
    case WithdrawalRequestErrorEnum.MONTHLY_LIMIT_ERROR:
      return {name: 'Monthly limit reached', component: <MonthlyLimitErrorModal {...count} />}
    case WithdrawalRequestErrorEnum.DAILY_AMOUNT_ERROR:
      return {name: 'Daily amount reached', component: <DailyAmountErrorModal {...sums} />}
    case WithdrawalRequestErrorEnum.MONTHLY_AMOUNT_ERROR:
      return {name: 'Monthly amount reached', component: <MonthlyAmountErrorModal {...sums} />}
    // Also taken when there is no error body at all, since `error?.type` is undefined then.
    default:
      return {
        name: 'Withdraw Unsuccessful',
        component: (
          <UnsuccessfulErrorModal onSecondaryPress={askSupport} unknownEnd={unknownEndOf(failure)} />
        ),
      }
  }
}

const ConfirmWithdrawalCard = ({
  formData: {withdrawalAmount},
  addToFormData,
  goToNextPage,
  goToPreviousPage,
}: WithdrawStep) => {
  const {openModal} = useModalSlot()
  const {displayMessenger} = useIntercom()
  // The fallback keeps this a string for both the request and the row below when no user is
  // loaded.
  const email = useAppSelector((state) => currentUserState(state)?.email ?? '')
  const answer = useAppSelector(getWithdrawFundsSecurityAnswer)
  const askSupport = () => void displayMessenger()
  // The amount goes out as the string the form holds; address and amount are those of the current
  // render, and the customer is handed in by the caller.
  const withdraw = (customer: Customer) => requestWithdrawal({userEmail: email, withdrawalAmount, customer})
  const request = useOrder(withdraw, {
    ordered: moneyOrdered('withdrawal', withdrawalAmount),
    // The cast checks nothing at run time. A body of another shape ends in refusalOf's default
    // branch, and null is turned into undefined to fit its parameter.
    tell: (error, failure) =>
      openModal(refusalOf((error ?? undefined) as WithdrawalErrorBody | undefined, askSupport, failure)),
    onBack: goToPreviousPage,
  })

  // The flag is set before the request starts, so it tells that the button was pressed, not that
  // the withdrawal went through. A refusal doesn't unset it here.
  const confirm = () => {
    addToFormData({isConfirmed: true})
    void request.run()
  }

  return (
    <PageCard>
      <MoneyPageTitle>Confirm Withdrawal</MoneyPageTitle>
      <Row picture="money" label="Withdrawal Amount" value={formatAmountToCurrency(withdrawalAmount)} />
      <Row
        picture="mail"
        label={
          <>
            <Text fontStyle="italic">Interac</Text> e-Transfer to
          </>
        }
        value={email}
      />
      <SecurityAnswer answer={answer} />
      <Text variant="body1-book" textAlign="center">
        Note: You won't need your security answer if you have autodeposit setup.
      </Text>
      <RequestButton
        mt={30}
        label="Confirm Withdrawal"
        request={request}
        onPress={confirm}
        onDone={goToNextPage}
        onRefused={request.explain}
      />
    </PageCard>
  )
}

const WithdrawFundsSuccessCard = ({formData: {withdrawalAmount}}: WithdrawStep) => {
  const email = useAppSelector((state) => currentUserState(state)?.email)
  return (
    <MoneySentCard
      amount={withdrawalAmount}
      receiver={email}
      button={{label: 'Back to Wallet', onPress: () => navigate('ParentWalletStack')}}
    >
      <Text variant="book" textAlign="center" mt={10}>
        It may take a few minutes for your email confirmation to arrive.
      </Text>
    </MoneySentCard>
  )
}

/**
 * The order matters: goToNextPage on the confirm step has to lead to the success page.
 */
const steps: Step<Withdrawal>[] = [
  {stepName: 'Request Withdrawal', component: RequestWithdrawal},
  {stepName: 'Confirm Withdrawal', component: ConfirmWithdrawalCard},
  {stepName: 'Withdrawal Success', component: WithdrawFundsSuccessCard},
]

/** Money from the parent's wallet to the parent's own e-mail address. */
export const WithdrawFunds = () => <StepFlow title="Withdraw Funds" steps={steps} />
