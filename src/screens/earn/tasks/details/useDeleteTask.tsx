/*
 * Deletes a task in three steps: a question, the request, and a move to the screen that reports
 * it. The hook returns the function that starts this, and the modal's yes leads on to the action.
 */
import {useConfirmedAction} from '@/components/useConfirmedAction'
import {replace} from '@/navigation/navigation'
import {TASK_DETAILS_AFTER_DELETION} from '@/navigation/routes'
import {ConfirmationModal} from '@/overlays/modal-contents/ConfirmationModal'
import {deleteTaskTemplate} from '@/store/earn/taskActions'
import type {TaskTemplate} from '@/store/earn/types'

interface DeletedTask {
  childMemberId: string
  template?: TaskTemplate
  isDone: boolean
}

/** Asks a parent, and deletes the task. The store keeps it until the screen that says so has gone. */
export const useDeleteTask = ({childMemberId, template, isDone}: DeletedTask) => {
  const confirm = useConfirmedAction()
  return () => {
    if (!template) return
    // Taken out at the press, so that the request and the next screen speak of the same task,
    // whatever the store holds by then.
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
      // The ids go along because that screen looks up the template and later removes it from the
      // store.
      onDone: () => replace(TASK_DETAILS_AFTER_DELETION, {childMemberId, taskTemplateId, headerTitle: name}),
    })
  }
}
