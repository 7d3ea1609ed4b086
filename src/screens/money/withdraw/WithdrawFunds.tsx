import {StepFlow, type Step} from '@/components/form-flow/StepFlow'
import {ConfirmWithdrawalCard} from './ConfirmWithdrawalCard'
import {RequestWithdrawal} from './RequestWithdrawal'
import {WithdrawFundsSuccessCard} from './WithdrawFundsSuccessCard'

const steps: Step<{withdrawalAmount: string}>[] = [
  {stepName: 'Request Withdrawal', component: RequestWithdrawal},
  {stepName: 'Confirm Withdrawal', component: ConfirmWithdrawalCard},
  {stepName: 'Withdrawal Success', component: WithdrawFundsSuccessCard},
]

/** Money from the parent's wallet to the parent's own e-mail address. */
export const WithdrawFunds = () => <StepFlow title="Withdraw Funds" steps={steps} />
