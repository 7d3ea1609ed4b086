/*
 * Shows the gathered task for a last look and creates it when the button is pressed. The request
 * turns the form data into the body to be sent, with the recurrence built from the due date or
 * from the weekdays. Success replaces the flow with the success screen, while a failure opens an
 * error modal.
 */
import {PageCard} from '@/components/PageCard'
import {useOrder} from '@/components/orders/useOrder'
import {RequestButton} from '@/components/RequestButton'
import {formatAmountToCurrency} from '@/core/format/money'
import {Text} from '@/design-system/components/Text'
import {navigate, popToTop, replace} from '@/routing/navigation'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {useErrorModal} from '@/overlays/modal-contents/useErrorModal'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {today} from '@/store/earn/payDay'
import {onceOn, weeklyOn} from '@/store/earn/recurrence'
import {createTaskTemplate} from '@/store/earn/taskActions'
import {RepeatSchedule, type TaskTemplateBody} from '@/store/earn/types'
import {partOfWeekNote} from '../details/noteOf'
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

/**
 * Keeps the content of the general error and swaps only its button for one that leaves the flow.
 */
const uncreated = {...defaultErrorContent.uhoh, button: {label: 'Back to Earn', onPress: popToTop}}

export const TaskConfirmation = ({childMemberId, navigatedFromTab, formData}: TaskStepProps) => {
  const openError = useErrorModal()
  // The body is built when the request runs, not when the screen is drawn, so today() gives the
  // day of the press even if the screen was left open past midnight.
  const request = useOrder(
    (customer) => createTaskTemplate({childMemberId, body: taskTemplateBody(formData, today()), customer}),
    {
      ordered: {what: 'task', isDone: 'has been created', another: 'Create another one?', place: 'Earn'},
      tell: (_, failure) => openError(uncreated, failure),
      onBack: () => navigate('AppTabNavigator', {screen: 'ParentEarnStack'}),
    },
  )
  const isWeekly = formData.repeatSchedule === RepeatSchedule.WEEKLY
  // The flag is read before isWeekly is tested. The other way round, the hook would be skipped for
  // one-off tasks, and React needs the same hooks in the same order on each render.
  const hasNote = useFeatureFlag('TASK_MOD_FEATURE') && isWeekly

  // The success screen gets the words 'recurring' or 'one-off' instead of the enum value, because
  // it puts them straight into its sentence.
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
