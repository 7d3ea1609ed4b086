import {useEffect, useEffectEvent, useRef} from 'react'
import {Platform, type View} from 'react-native'
import {dateFormats, moment} from '@/core/format/dates'
import {getTaskIconNew} from '@/design-system/assets/images'
import {Box} from '@/design-system/components/Box'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {navigate} from '@/routing/navigation'
import {TASK_DETAILS} from '@/routing/routes'
import {recoverFocus} from '@/overlays/focus/moveFocus'
import {layoutAnimation} from '@/platform/layoutAnimation'
import {say} from '@/platform/speech'
import {today} from '@/store/earn/payDay'
import {selectTaskTemplateFromTaskPayoutId, selectTaskInstanceByTaskInstanceId} from '@/store/earn/selectors'
import {getActiveTaskPayouts, updateTaskInstance} from '@/store/earn/taskActions'
import {RepeatSchedule} from '@/store/earn/types'
import {useAppSelector, useAppDispatch} from '@/store/hooks'
import {getCurrentUserMemberId} from '@/store/members/selectors'
import {useServerAction} from '@/store/requests/useServerAction'
import {EarnCard} from './EarnCard'
import {EarnItem} from './EarnItem'
import {openTaskCreation} from './openTaskCreation'
import type {Ticking} from './useSteadyRows'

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
  /** Gives each row a box to tick. */
  ticking?: Ticking
}

const badgeOf = (repeatSchedule?: RepeatSchedule) =>
  repeatSchedule === RepeatSchedule.ONCE ? undefined : 'recurringTaskIcon'

const dueText = (dueDate: string | undefined, day: string) =>
  dueDate ? `Due ${moment(dueDate, dateFormats.LONG_YEAR_MONTH_DAY).calendar(moment(day))}` : ''

/** Whoever ticked it last follows it into its new section. */
let lastTicked = ''

/** A task that is due on one day. The child it belongs to ticks it off, and back on. */
const TaskItem = ({taskInstanceId, onPress, overdue = false, ticking}: TaskItemProps) => {
  const dispatch = useAppDispatch()
  const instance = useAppSelector((state) => selectTaskInstanceByTaskInstanceId(state, taskInstanceId))
  const template = useAppSelector((state) =>
    selectTaskTemplateFromTaskPayoutId(state, instance?.taskPayoutId ?? ''),
  )
  const day = useAppSelector(today)
  const memberId = useAppSelector(getCurrentUserMemberId)
  const change = useServerAction(updateTaskInstance)
  const isCheckable = !!ticking
  const isChecked = !!instance?.completedAt
  const name = template?.name ?? 'Task'
  const due = dueText(instance?.dueDate, day)

  // A row that has been ticked arrives in another section: what it pushes aside shall glide.
  useEffect(() => {
    if (isCheckable) layoutAnimation.animateNext()
  }, [isCheckable])

  const box = useRef<View>(null)
  const followTick = useEffectEvent(() => {
    if (lastTicked !== taskInstanceId) return
    lastTicked = ''
    // On a phone the screen reader may have gone on meanwhile, and nobody can ask it.
    if (Platform.OS === 'web') recoverFocus(box.current)
  })
  useEffect(() => followTick(), [])

  const tick = async () => {
    lastTicked = taskInstanceId
    ticking?.begin(taskInstanceId)
    const {ok} = await change.run({taskInstanceId, completed: !isChecked})
    if (!ok) say(`Failed: ${name}`)
  }

  return (
    <EarnItem
      icon={getTaskIconNew(template?.category)}
      topRightCornerIcon={overdue ? 'overdueTaskIcon' : badgeOf(template?.repeatSchedule)}
      title={[template?.name, instance?.position].filter(Boolean).join('\n')}
      description={due}
      overdue={overdue}
      onPress={onPress}
      checkboxProps={
        ticking && {
          isChecked,
          isLoading: change.isLoading,
          hasError: change.isFailed,
          isResting: ticking.isResting,
          box,
          // The same task may stand there once for each day.
          accessibilityLabel: `${name} is done, ${due}`,
          onPress: () => void tick(),
          onLoadingFinish: () => {
            ticking.end(taskInstanceId)
            // The parent may have deleted the task meanwhile, or only the answer was lost.
            if (change.isFailed) void dispatch(getActiveTaskPayouts(memberId))
          },
        }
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
  /** Gives each row a box to tick. */
  ticking?: Ticking
  showCreateTaskButton?: boolean
}

/** The tasks of one kind in a week; nothing where there are none. */
export const TaskListSection = ({
  childMemberId,
  title,
  taskInstanceIds = [],
  notCompletableTaskPayoutIds = [],
  overdue = false,
  ticking,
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
          ticking={ticking}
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
