import {Box} from '@/design-system/components/Box'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {navigate} from '@/navigation/navigation'
import {TASK_DETAILS} from '@/navigation/routes'
import {EarnCard} from './EarnCard'
import {NotCompletableTaskItem} from './NotCompletableTaskItem'
import {openTaskCreation} from './openTaskCreation'
import {TaskItem} from './TaskItem'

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
