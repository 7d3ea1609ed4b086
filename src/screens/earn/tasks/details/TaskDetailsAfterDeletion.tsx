/*
 * Confirms a deletion that has gone through, and clears the task out of the store when the screen
 * is removed. Until then the template is still read from the store, because the wording depends on
 * it.
 */
import {ScrollView} from 'react-native'
import {SuccessPage} from '@/components/cards/SuccessPage'
import {popToTop} from '@/routing/navigation'
import {useBeforeRemove, useScreenParams} from '@/routing/screen'
import {selectTaskTemplateFromTaskTemplateId} from '@/store/earn/selectors'
import {deleteTaskByTaskTemplateId} from '@/store/earn/taskActions'
import {RepeatSchedule} from '@/store/earn/types'
import {useAppDispatch, useAppSelector} from '@/store/hooks'

/** The task leaves the device with this screen, by whatever way that goes. */
export const TaskDetailsAfterDeletion = () => {
  const {childMemberId, taskTemplateId} = useScreenParams('TaskDetailsAfterDeletion')
  const dispatch = useAppDispatch()
  const template = useAppSelector((state) => selectTaskTemplateFromTaskTemplateId(state, taskTemplateId))
  const kind = template?.repeatSchedule === RepeatSchedule.ONCE ? 'one-off' : 'recurring'
  // Waits for the removal of the screen: with the template gone earlier, the text would fall back
  // to "recurring" even for a one-off task.
  useBeforeRemove(() => void dispatch(deleteTaskByTaskTemplateId({childMemberId, taskTemplateId})))

  return (
    <ScrollView>
      <SuccessPage
        iconSource="flagIcon"
        title="Task Deleted"
        paragraph={`Your ${kind} task has been deleted.`}
        buttonProps={{label: 'Back to Earn', onPress: popToTop}}
      />
    </ScrollView>
  )
}
