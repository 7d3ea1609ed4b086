import {StepFlow, type Step, type StepProps} from '@/components/form-flow/StepFlow'
import {TitleHeader} from '@/components/header/TitleHeader'
import {popToTop} from '@/navigation/navigation'
import {useScreenParams} from '@/navigation/screen'
import {useAppSelector} from '@/store/hooks'
import {getChildById} from '@/store/members/selectors'
import type {Member} from '@/store/members/types'
import {SetAllowanceAmountCard} from './SetAllowanceAmountCard'
import {SetAllowanceCard} from './SetAllowanceCard'
import {SetAllowanceConfirm} from './SetAllowanceConfirm'

export type AllowanceStepProps = StepProps<
  {amount: number},
  {childMemberId: string; childData?: Member; isEditMode: boolean}
>
type AllowanceStep = Step<{amount: number}, {childMemberId: string; childData?: Member; isEditMode: boolean}>

const isFirst = {showSecondaryElement: false}
const isLater = {showPrimaryElement: true, showSecondaryElement: true}

const explanation: AllowanceStep = {stepName: 'Set Allowance', component: SetAllowanceCard, ...isFirst}
const amount = {stepName: 'Set Allowance Amount', component: SetAllowanceAmountCard}
const confirmation: AllowanceStep = {
  stepName: 'Set Allowance Confirmation',
  component: SetAllowanceConfirm,
  ...isLater,
}

const newSteps: AllowanceStep[] = [explanation, {...amount, ...isLater}, confirmation]
const editSteps: AllowanceStep[] = [{...amount, ...isFirst}, confirmation]

/** Sets a child's weekly allowance, or changes it. */
export const SetAllowance = () => {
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
