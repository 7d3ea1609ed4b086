/*
 * Shows one task of a child with its schedule, pay and note, and lets a parent delete it. The
 * route's ids select the instances, payout and template from the store, and describeTask turns
 * them, with today's date, into the facts the screen draws from. A weekly task shows a circle for
 * each day, a one-off task its due date. Deletion asks first, then runs the request and replaces
 * this screen.
 */
import {useEffect, useEffectEvent} from 'react'
import {ScrollView} from '@/components/containers'
import {useConfirmedAction} from '@/components/useConfirmedAction'
import {dateFormats, formatDate, moment} from '@/core/format/dates'
import {getTaskIconNew} from '@/design-system/assets/images'
import {Box} from '@/design-system/components/Box'
import {Card} from '@/design-system/components/Card'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {colors} from '@/design-system/theme/colors'
import {replace} from '@/routing/navigation'
import {TASK_DETAILS_AFTER_DELETION} from '@/routing/routes'
import {useScreenParams, useSetHeader} from '@/routing/screen'
import {ConfirmationModal} from '@/overlays/modal-contents/ConfirmationModal'
import {today} from '@/store/earn/payDay'
import {selectTask} from '@/store/earn/selectors'
import {deleteTaskTemplate} from '@/store/earn/taskActions'
import type {TaskTemplate, TaskInstance} from '@/store/earn/types'
import {useAppSelector} from '@/store/hooks'
import {isCurrentUserChild} from '@/store/members/selectors'
import {TaskInfoNote} from '../TaskInfoNote'
import {TaskSummaryRow} from '../TaskSummaryRow'
import {type DayState, type TaskDay, describeTask} from './describeTask'
import {noteOf} from './noteOf'

/**
 * Without isFilled the circle is only outlined, and without a caption the line below it stays
 * empty.
 */
interface Look {
  color: string
  isFilled?: boolean
  caption?: string
}

/**
 * One entry per state, checked by the compiler. Red is used twice: outlined for a day that is
 * overdue, filled for one that was missed.
 */
const LOOKS: Record<DayState, Look> = {
  done: {color: colors.successGreen, isFilled: true, caption: 'Done'},
  overdue: {color: colors.errorRed, caption: 'Overdue'},
  missed: {color: colors.errorRed, isFilled: true, caption: 'Incomplete'},
  notAvailable: {color: colors.notAvailableGrey, caption: 'N/A'},
  toDo: {color: colors.black},
}

/**
 * A filled circle carries its name in white, an outlined one in the colour of its border. Half of
 * the spare width, (54 - 40) / 2 = 7, lies on each side and is offset by the negative margin of
 * the row.
 */
const DayCircle = ({name, state}: TaskDay) => {
  const {color, isFilled, caption} = LOOKS[state]
  return (
    <Box width={54} alignItems="center" mb={10}>
      <Box
        width={40}
        height={40}
        borderRadius={20}
        borderWidth={1}
        borderColor={color}
        backgroundColor={isFilled ? color : 'transparent'}
        alignItems="center"
        justifyContent="center"
      >
        <Text variant="body2" color={isFilled ? 'white' : color}>
          {name}
        </Text>
      </Box>
      <Text variant="tiny" color={color} mt={2}>
        {caption}
      </Text>
    </Box>
  )
}

/** The days of a weekly task, and how each stands. */
const DayCircles = ({days}: {days: readonly TaskDay[]}) => (
  <Box flexDirection="row" flexWrap="wrap" mx={-7}>
    {days.map((day) => (
      <DayCircle {...day} key={day.key} />
    ))}
  </Box>
)

interface DeletedTask {
  childMemberId: string
  template?: TaskTemplate
  /**
   * Changes only the question that is asked: deleting a completed task also removes its pay, and
   * the parent is told so.
   */
  isDone: boolean
}

/** Asks a parent, and deletes the task. The store keeps it until the screen that says so has gone. */
const useDeleteTask = ({childMemberId, template, isDone}: DeletedTask) => {
  const confirm = useConfirmedAction()
  return () => {
    // The hook is called before the screen knows whether a template was found, so the template may
    // be missing; a press then does nothing.
    if (!template) return
    // Taken at the time of the press, so the later steps use the id and name of the task the
    // question was about.
    const {taskTemplateId, name} = template
    confirm({
      ask: (onYes) => ({
        name: 'Confirm Delete Task',
        component: (
          <ConfirmationModal
            title="Delete Task"
            body={
              isDone
                ? 'Deleting a completed task will remove any pay associated with it. Are you sure you still want to delete the task?'
                : 'Are you sure you want to delete this task?'
            }
            onSuccess={onYes}
          />
        ),
      }),
      action: () => deleteTaskTemplate({childMemberId, taskTemplateId}),
      // Replaces this screen, so going back does not return to the deleted task. The name travels
      // along as the header title of the next screen.
      onDone: () => replace(TASK_DETAILS_AFTER_DELETION, {childMemberId, taskTemplateId, headerTitle: name}),
    })
  }
}

/**
 * Reads the day in local time by an explicit format. A date-only ISO string given to JavaScript's
 * Date would mean midnight UTC, which is still the day before in places west of Greenwich.
 */
const localDay = (day: string) => moment(day, dateFormats.LONG_YEAR_MONTH_DAY)

/** When a one-off task is due, also when it was done before. */
const DueDate = ({instance, isOverdue}: {instance?: TaskInstance; isOverdue: boolean}) =>
  instance ? (
    <Text variant="body0-book" color={isOverdue ? 'errorRed' : 'black'}>
      {instance.completedAt ? 'Completed on ' : 'Complete by '}
      <Text variant="body0-bold" color={isOverdue ? 'errorRed' : 'black'}>
        {formatDate(localDay(instance.dueDate))}
      </Text>
    </Text>
  ) : null

/** One task of a child, in the week whose row was pressed. */
export const TaskDetails = () => {
  const {childMemberId, taskInstanceId, taskPayoutId} = useScreenParams('TaskDetails')
  // The payout or the template may be missing, which is why both are tested further down.
  const {instances, payout, template} = useAppSelector((state) =>
    selectTask(state, taskInstanceId, taskPayoutId),
  )
  const day = useAppSelector(today)
  const isChild = useAppSelector(isCurrentUserChild)
  // Runs before the test for missing data, because the hooks below need its result and have to be
  // called on each render. It must therefore accept a missing payout or template.
  const task = describeTask({instances, payout, template, today: day})
  const deleteTask = useDeleteTask({childMemberId, template, isDone: task.isAllDone})
  const setHeader = useSetHeader()
  // An effect event reads the current task without making it a dependency of the effect, which
  // runs once after mounting.
  const nameHeader = useEffectEvent(() =>
    setHeader({headerTitle: task.isWeekly ? 'Recurring task' : 'One-off task'}),
  )
  useEffect(() => nameHeader(), [])

  // Must stay below all the hooks: returning earlier would change their number between renders
  // once the data arrives or goes away.
  if (!payout || !template) return null
  const payDay = formatDate(localDay(payout.payoutDate), dateFormats.LONG_WEEKDAY_LONG_MONTH_DAY)
  const note = noteOf(task, isChild, payDay)

  // The dollar sign before the amount is plain JSX text, so a payout of 5 reads "$5". A one-off
  // task is drawn from its first instance, and DueDate draws nothing if there is none. The delete
  // button is left out for a child, and for a task that is history.
  return (
    <ScrollView contentContainerStyle={{paddingBottom: 40}}>
      <Card alignItems="center">
        <Box width={100} height={100}>
          <Image source={getTaskIconNew(template.category)} width={100} height={100} />
          {task.badge ? (
            <Image source={task.badge} width={36} height={36} position="absolute" top={-4} right={-8} />
          ) : null}
        </Box>
        <Text variant="h1" accessibilityRole="header" textAlign="center" mt={20}>
          {template.name}
        </Text>
        {template.details ? (
          <Text variant="body1-book" textAlign="center" mt={10}>
            {template.details}
          </Text>
        ) : null}
        <Box width="100%" mt={30}>
          <TaskSummaryRow
            icon="calendar"
            content={
              task.isWeekly ? (
                <DayCircles days={task.days} />
              ) : (
                <DueDate instance={instances[0]} isOverdue={task.isFirstOverdue} />
              )
            }
          />
          <TaskSummaryRow
            icon="money"
            content={
              <Text variant="body0-book">
                {task.isWeekly ? 'Weekly ' : ''}Pay <Text variant="body0-bold">${payout.payoutAmount}</Text>
              </Text>
            }
          />
        </Box>
        {note ? <TaskInfoNote message={note} mt={10} /> : null}
        {isChild || task.isHistory ? null : (
          <ZuntoButton width="100%" mt={30} label="Delete Task" onPress={deleteTask} />
        )}
      </Card>
    </ScrollView>
  )
}
