import {ScrollView} from 'react-native'
import {SuccessCard} from '@/components/cards/SuccessCard'
import {popToTop} from '@/navigation/navigation'
import {useScreenParams} from '@/navigation/screen'

export const TaskCreationAfterConfirm = () => {
  const {repeatSchedule, navigatedFromTab} = useScreenParams('TaskCreationAfterConfirm')
  return (
    <ScrollView>
      <SuccessCard
        iconSource="flagIcon"
        title="Success"
        paragraph={`Your ${repeatSchedule} task has been created.`}
        buttonProps={{label: `Back to ${navigatedFromTab}`, onPress: popToTop}}
      />
    </ScrollView>
  )
}
