/*
 * Tells the parent that a child's allowance is deleted, and leads back to the tabs. The deletion
 * isn't done here: the screen takes the child's id from its params and looks the child up for the
 * name alone.
 */
import {SuccessPage} from '@/components/cards/SuccessPage'
import {KeyboardAwareScroll} from '@/platform/keyboardAwareScroll'
import {nickNameOrFirstName} from '@/core/format/names'
import {Text} from '@/design-system/components/Text'
import {navigate} from '@/routing/navigation'
import {useScreenParams} from '@/routing/screen'
import {useAppSelector} from '@/store/hooks'
import {getChildById} from '@/store/members/selectors'

export const DeleteAllowanceConfirmation = () => {
  const {childMemberId} = useScreenParams('DeleteAllowanceConfirmation')
  // The page doesn't wait for a child to be found; nickNameOrFirstName gets the result as it is.
  const child = useAppSelector((state) => getChildById(state, childMemberId))

  return (
    <KeyboardAwareScroll>
      <SuccessPage
        iconSource="trashCan"
        title="Allowance Deleted"
        paragraph={
          <Text variant="body1-book" textAlign="center">
            We'll let <Text variant="body1-bold">{nickNameOrFirstName(child)}</Text> know their weekly
            allowance has been deleted.
          </Text>
        }
        buttonProps={{label: 'Back to Earn', onPress: () => navigate('AppTabNavigator')}}
      />
    </KeyboardAwareScroll>
  )
}
