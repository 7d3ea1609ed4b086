/*
 * Tells the parent that the task was created and leads back to the top of the stack.
 */
import {ScrollView} from 'react-native'
import {SuccessPage} from '@/components/cards/SuccessPage'
import {popToTop} from '@/routing/navigation'
import {useScreenParams} from '@/routing/screen'

export const TaskCreationAfterConfirm = () => {
  // Here repeatSchedule is the wording for the sentence, as in "Your one-off task has been
  // created."
  const {repeatSchedule, navigatedFromTab} = useScreenParams('TaskCreationAfterConfirm')
  return (
    <ScrollView>
      <SuccessPage
        iconSource="flagIcon"
        title="Success"
        paragraph={`Your ${repeatSchedule} task has been created.`}
        buttonProps={{label: `Back to ${navigatedFromTab}`, onPress: popToTop}}
      />
    </ScrollView>
  )
}
