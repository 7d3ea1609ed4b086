/*
 * Confirms a saved allowance and offers three ways on: back to the tabs, into editing, or deleting
 * through useDeleteAllowance. The edit param only chooses between 'edited' and 'added' in the
 * sentence.
 */
import {SuccessPage} from '@/components/cards/SuccessPage'
import {ScrollView} from 'react-native'
import {nickNameOrFirstName} from '@/core/format/names'
import {Text} from '@/design-system/components/Text'
import {navigate, replace} from '@/routing/navigation'
import {useScreenParams} from '@/routing/screen'
import {useAppSelector} from '@/store/hooks'
import {getChildById} from '@/store/members/selectors'
import {useDeleteAllowance} from './useDeleteAllowance'

export const SetAllowanceAfterConfirm = () => {
  const {childMemberId, edit = false} = useScreenParams('SetAllowanceAfterConfirm')
  const child = useAppSelector((state) => getChildById(state, childMemberId))
  // Called before the early return below, because hooks must run in the same order on every
  // render.
  const {handleDelete} = useDeleteAllowance({memberId: childMemberId})
  // With no such child in the store, nothing is shown at all.
  if (!child) return null

  return (
    <ScrollView>
      <SuccessPage
        iconSource="setAllowanceIcon"
        title="Success"
        paragraph={
          <Text variant="body1-book" textAlign="center">
            We’ll let<Text variant="body1-bold"> {nickNameOrFirstName(child)} </Text>know their weekly
            allowance has been {edit ? 'edited' : 'added'}.
          </Text>
        }
        buttonProps={[
          {label: 'Back to Earn', onPress: () => navigate('AppTabNavigator')},
          {
            label: 'Edit Allowance',
            theme: 'secondary',
            // The edit flow takes this screen's place, and edit: true makes it start at the
            // amount.
            onPress: () => replace('SetAllowance', {childMemberId, edit: true}),
          },
          {label: 'Delete Allowance', theme: 'secondary', onPress: handleDelete},
        ]}
      />
    </ScrollView>
  )
}
