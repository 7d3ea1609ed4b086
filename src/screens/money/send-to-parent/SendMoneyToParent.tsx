import {StepFlow, type Step} from '@/components/form-flow/StepFlow'
import {TitleHeader} from '@/components/header/TitleHeader'
import {resetToTabs} from '@/navigation/navigation'
import {getBalance} from '@/store/cards/selectors'
import {useAppSelector} from '@/store/hooks'
import {SendMoneyToParentConfirmCard} from './SendMoneyToParentConfirmCard'
import {SendMoneyToParentInputCard} from './SendMoneyToParentInputCard'
import {SendMoneyToParentSuccessCard} from './SendMoneyToParentSuccessCard'

const steps: Step<{amount: string}, {childBalance: number}>[] = [
  {stepName: 'Send Money to Parent', component: SendMoneyToParentInputCard},
  {stepName: 'Confirm Send Money to Parent', component: SendMoneyToParentConfirmCard},
  {stepName: 'Success Send Money to Parent', component: SendMoneyToParentSuccessCard},
]

/** A child sends some of the own money back. */
export const SendMoneyToParent = () => {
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
