import {useEffect, useEffectEvent, useRef} from 'react'
import type {View} from 'react-native'
import {dateFormats, moment} from '@/core/format/dates'
import {getTaskIconNew} from '@/design-system/assets/images'
import {Box} from '@/design-system/components/Box'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {navigate} from '@/routing/navigation'
import {TASK_DETAILS} from '@/routing/routes'
import {recoverFocus} from '@/overlays/focus/moveFocus'
import {layoutAnimation} from '@/platform/layoutAnimation'
import {today} from '@/store/earn/payDay'
import {
  selectTaskTemplateFromTaskPayoutId,
  selectIsTaskInstanceLoading,
  selectTaskInstanceByTaskInstanceId,
  selectTaskInstanceHasFailed,
} from '@/store/earn/selectors'
import {getActiveTaskPayouts, updateTaskInstance} from '@/store/earn/taskActions'
import {RepeatSchedule} from '@/store/earn/types'
import {useAppSelector, useAppDispatch} from '@/store/hooks'
import {getCurrentUserMemberId, isCurrentUserChild} from '@/store/members/selectors'
import {EarnCard} from './EarnCard'
import {EarnItem} from './EarnItem'
import {openTaskCreation} from './openTaskCreation'

interface NotCompletableTaskItemProps {
  taskPayoutId: string
  onPress?: () => void
}

/** A weekly task whose days had all passed when it was made. */
const NotCompletableTaskItem = ({taskPayoutId, onPress}: NotCompletableTaskItemProps) => {
  const template = useAppSelector((state) => selectTaskTemplateFromTaskPayoutId(state, taskPayoutId))
  return (
    <EarnItem
      icon={getTaskIconNew(template?.category)}
      topRightCornerIcon="recurringTaskIcon"
      title={template?.name}
      description="Due Next Week"
      onPress={onPress}
    />
  )
}

interface TaskItemProps {
  taskInstanceId: string
  onPress?: () => void
  overdue?: boolean
  isActiveTask?: boolean
}

const badgeOf = (repeatSchedule?: RepeatSchedule) =>
  repeatSchedule === RepeatSchedule.ONCE ? undefined : 'recurringTaskIcon'

const dueText = (dueDate: string | undefined, day: string) =>
  dueDate ? `Due ${moment(dueDate, dateFormats.LONG_YEAR_MONTH_DAY).calendar(moment(day))}` : ''

/** Whoever ticked it without seeing where it goes follows it into its new section. */
let lastTicked = ''

/** A task that is due on one day. The child it belongs to ticks it off, and back on. */
const TaskItem = ({taskInstanceId, onPress, overdue = false, isActiveTask = false}: TaskItemProps) => {
  const dispatch = useAppDispatch()
  const instance = useAppSelector((state) => selectTaskInstanceByTaskInstanceId(state, taskInstanceId))
  const template = useAppSelector((state) =>
    selectTaskTemplateFromTaskPayoutId(state, instance?.taskPayoutId ?? ''),
  )
  const isLoading = useAppSelector((state) => selectIsTaskInstanceLoading(state, taskInstanceId))
  const hasError = useAppSelector((state) => selectTaskInstanceHasFailed(state, taskInstanceId))
  const day = useAppSelector(today)
  const memberId = useAppSelector(getCurrentUserMemberId)
  const isCheckable = useAppSelector(isCurrentUserChild) && isActiveTask
  const isChecked = !!instance?.completedAt
  const due = dueText(instance?.dueDate, day)

  // A row that has been ticked arrives in another section: what it pushes aside shall glide.
  useEffect(() => {
    if (isCheckable) layoutAnimation.animateNext()
  }, [isCheckable])

  const box = useRef<View>(null)
  const followTick = useEffectEvent(() => {
    if (lastTicked !== taskInstanceId) return
    lastTicked = ''
    recoverFocus(box.current)
  })
  useEffect(() => followTick(), [])

  return (
    <EarnItem
      icon={getTaskIconNew(template?.category)}
      topRightCornerIcon={overdue ? 'overdueTaskIcon' : badgeOf(template?.repeatSchedule)}
      title={[template?.name, instance?.position].filter(Boolean).join('\n')}
      description={due}
      overdue={overdue}
      onPress={onPress}
      checkboxProps={
        isCheckable
          ? {
              isChecked,
              isLoading,
              hasError,
              box,
              // The same task may stand there once for each day.
              accessibilityLabel: `${template?.name ?? 'Task'} is done, ${due}`,
              onPress: () => {
                lastTicked = taskInstanceId
                void dispatch(updateTaskInstance({taskInstanceId, completed: !isChecked}))
              },
              // The parent may have deleted the task meanwhile, or only the answer was lost.
              onLoadingFinish: () => {
                lastTicked = ''
                if (hasError) void dispatch(getActiveTaskPayouts(memberId))
              },
            }
          : undefined
      }
    />
  )
}

interface TaskListSectionProps {
  childMemberId: string
  title: string
  taskInstanceIds?: readonly string[]
  notCompletableTaskPayoutIds?: readonly string[]
  overdue?: boolean
  isActiveTask?: boolean
  showCreateTaskButton?: boolean
}

/** The tasks of one kind in a week; nothing where there are none. */
export const TaskListSection = ({
  childMemberId,
  title,
  taskInstanceIds = [],
  notCompletableTaskPayoutIds = [],
  overdue = false,
  isActiveTask = false,
  showCreateTaskButton = false,
}: TaskListSectionProps) => {
  if (taskInstanceIds.length + notCompletableTaskPayoutIds.length === 0 && !showCreateTaskButton) return null
  return (
    <EarnCard title={title}>
      {taskInstanceIds.map((taskInstanceId) => (
        <TaskItem
          key={taskInstanceId}
          taskInstanceId={taskInstanceId}
          overdue={overdue}
          isActiveTask={isActiveTask}
          onPress={() => navigate(TASK_DETAILS, {childMemberId, taskInstanceId})}
        />
      ))}
      {notCompletableTaskPayoutIds.map((taskPayoutId) => (
        <NotCompletableTaskItem
          key={taskPayoutId}
          taskPayoutId={taskPayoutId}
          onPress={() => navigate(TASK_DETAILS, {childMemberId, taskPayoutId})}
        />
      ))}
      {showCreateTaskButton ? (
        <Box p={20} borderTopWidth={1} borderColor="shadow">
          <ZuntoButton label="Create Task" onPress={() => openTaskCreation(childMemberId)} />
        </Box>
      ) : null}
    </EarnCard>
  )
}
