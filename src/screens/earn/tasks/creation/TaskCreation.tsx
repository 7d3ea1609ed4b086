import {StepFlow, type Step} from '@/components/form-flow/StepFlow'
import {nickNameOrFirstName} from '@/core/format/names'
import {useScreenParams} from '@/navigation/screen'
import {useAppSelector} from '@/store/hooks'
import {getMemberById} from '@/store/members/selectors'
import {PayInput} from './PayInput'
import {RepeatScheduleInput} from './RepeatScheduleInput'
import {TaskCategoryInput} from './TaskCategoryInput'
import {TaskConfirmation} from './TaskConfirmation'
import {TitleAndDetailsInput} from './TitleAndDetailsInput'
import type {TaskCreationFormData, TaskCreationShared} from './types'

const withClose = {showPrimaryElement: true, showSecondaryElement: true}

const steps: Step<TaskCreationFormData, TaskCreationShared>[] = [
  {stepName: 'Select Category', component: TaskCategoryInput, ...withClose, showPrimaryElement: false},
  {stepName: 'Title and Details', component: TitleAndDetailsInput, ...withClose},
  {stepName: 'Repeat Schedule Selection', component: RepeatScheduleInput, ...withClose},
  {stepName: 'Payout', component: PayInput, ...withClose},
  {stepName: 'Task Confirmation', component: TaskConfirmation, ...withClose},
]

/** A parent gives a child a paid task, for once or for every week. */
export const TaskCreation = () => {
  const {childMemberId, navigatedFromTab} = useScreenParams('TaskCreation')
  const child = useAppSelector((state) => getMemberById(state, childMemberId))
  return (
    <StepFlow
      title="New Task"
      titleLabel={`New Task for ${nickNameOrFirstName(child)}`}
      steps={steps}
      shared={{childMemberId, navigatedFromTab}}
    />
  )
}
