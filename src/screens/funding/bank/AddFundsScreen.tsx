/*
 * Strings four cards into one flow that shares a single set of form data.
 */
import {StepFlow, type Step} from '@/components/form-flow/StepFlow'
import {AmountSelectionCard} from './AmountSelectionCard'
import type {BankFunding} from './BankFunding'
import {ConfirmTransactionCard} from './ConfirmTransactionCard'
import {VQLAccountSelectionCard} from './VQLAccountSelectionCard'
import {VQLLoginCard} from './VQLLoginCard'

/**
 * The order matters: sign-in stores the accounts, the second card picks one of them, the third
 * adds an amount, and the last reads the chosen account and amount.
 */
const steps: Step<BankFunding>[] = [
  {stepName: 'VQL Login', component: VQLLoginCard},
  {stepName: 'VQL Account Selection', component: VQLAccountSelectionCard},
  {stepName: 'Amount Selection', component: AmountSelectionCard},
  {
    stepName: 'Confirm Transaction',
    component: ConfirmTransactionCard,
    showPrimaryElement: true,
    showSecondaryElement: true,
  },
]

/** Money from the parent's own bank account into the wallet. */
export const AddFundsScreen = () => <StepFlow title="Add Funds" steps={steps} />
