import {PageCard} from '@/components/PageCard'
import {RequestButton} from '@/components/RequestButton'
import {useChangeOnce} from '@/components/useChangeOnce'
import {formatAmountToCurrency} from '@/core/format/money'
import {Text} from '@/design-system/components/Text'
import {navigate, popToTop, replace} from '@/routing/navigation'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {today} from '@/store/earn/payDay'
import {createTaskTemplate} from '@/store/earn/taskActions'
import {RepeatSchedule, type TaskTemplateBody} from '@/store/earn/types'
import {partOfWeekNote} from '../details/noteOf'
import {onceOn, weeklyOn} from '../recurrence'
import {TaskInfoNote} from '../TaskInfoNote'
import {TaskSummaryRow} from '../TaskSummaryRow'
import {TaskTypeDisplayValues} from './categories'
import {RepeatScheduleSummary} from './RepeatScheduleSummary'
import {TitleAndDetailsSummary} from './TitleAndDetailsSummary'
import type {TaskCreationFormData, TaskStepProps} from './types'

/** What is sent for a new task; one without a title is called by its category. */
const taskTemplateBody = (
  {category, title, details, repeatSchedule, completeBy, weekdayIndexes, payoutAmount}: TaskCreationFormData,
  today: string,
): TaskTemplateBody => ({
  repeatSchedule,
  momentRecurOptions:
    repeatSchedule === RepeatSchedule.ONCE && completeBy
      ? onceOn(completeBy)
      : weeklyOn(weekdayIndexes, today),
  category,
  name: title || TaskTypeDisplayValues[category],
  details,
  payoutAmount,
})

const failure = {
  name: defaultErrorContent.uhoh.title,
  component: <ErrorModal {...defaultErrorContent.uhoh} button={{label: 'Back to Earn', onPress: popToTop}} />,
}

export const TaskConfirmation = ({childMemberId, navigatedFromTab, formData}: TaskStepProps) => {
  const {openModal} = useModalSlot()
  const request = useChangeOnce(
    (mayRepeat) => createTaskTemplate({childMemberId, body: taskTemplateBody(formData, today()), mayRepeat}),
    {
      deed: 'your task has been created',
      another: 'Create another one?',
      place: {name: 'Earn', open: () => navigate('AppTabNavigator', {screen: 'ParentEarnStack'})},
      onRefused: () => openModal(failure),
    },
  )
  const isWeekly = formData.repeatSchedule === RepeatSchedule.WEEKLY
  const hasNote = useFeatureFlag('TASK_MOD_FEATURE') && isWeekly

  return (
    <PageCard>
      <TitleAndDetailsSummary {...formData} />
      <RepeatScheduleSummary {...formData} />
      <TaskSummaryRow
        icon="money"
        content={
          <Text variant="body1-book">
            Pay <Text variant="body1-bold">{formatAmountToCurrency(formData.payoutAmount)}</Text>
          </Text>
        }
      />
      {hasNote ? <TaskInfoNote message={partOfWeekNote(false)} mt={10} /> : null}
      <RequestButton
        mt={30}
        label="Create Task"
        request={request}
        onPress={() => void request.run()}
        // In place of the flow, so that no way back leads to a second task.
        onDone={() =>
          replace('TaskCreationAfterConfirm', {
            repeatSchedule: isWeekly ? 'recurring' : 'one-off',
            navigatedFromTab,
          })
        }
        onRefused={request.explain}
      />
    </PageCard>
  )
}
