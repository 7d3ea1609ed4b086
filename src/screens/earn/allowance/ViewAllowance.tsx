/*
 * Shows a child's allowance and the date of its next payment, with ways to edit or delete it for a
 * parent. The child's id comes from the route, and the rest is read from the store by that id.
 * Editing opens the setting flow in edit mode; deleting goes through a hook that asks first.
 */
import {ScrollView} from '@/components/containers'
import {nickNameOrFirstName} from '@/core/format/names'
import {Card} from '@/design-system/components/Card'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {navigate} from '@/routing/navigation'
import {useScreenParams} from '@/routing/screen'
import {selectAllowanceIsLoading, selectChildAllowance} from '@/store/earn/selectors'
import {useAppSelector} from '@/store/hooks'
import {getChildById, isCurrentUserParent} from '@/store/members/selectors'
import {AllowanceSummary} from './AllowanceSummary'
import {useDeleteAllowance} from './useDeleteAllowance'

export const ViewAllowance = () => {
  const {childMemberId} = useScreenParams('ViewAllowance')
  const child = useAppSelector((state) => getChildById(state, childMemberId))
  const allowance = useAppSelector((state) => selectChildAllowance(state, childMemberId))
  // Loading hides the screen just while there is no allowance to show. Once loading is over
  // without one, the summary is drawn with an undefined amount.
  const isLoading = useAppSelector(selectAllowanceIsLoading)
  // Anyone else sees the summary without the two buttons.
  const isParent = useAppSelector(isCurrentUserParent)
  // Called before the early return, like the selectors above, since React needs the same hooks in
  // the same order at every render.
  const {handleDelete} = useDeleteAllowance({memberId: childMemberId})
  // What is known stays while it is fetched again.
  if (!child || (isLoading && !allowance)) return null

  return (
    <ScrollView>
      <Card alignItems="center">
        <Image source="setAllowanceIcon" width={100} height={100} />
        <Text variant="h2" accessibilityRole="header" textAlign="center" mt={20} mb={30}>
          {nickNameOrFirstName(child)}'s Weekly Allowance
        </Text>
        <AllowanceSummary amount={allowance?.payoutAmount} dateLabel="Next Payment:" />
        {isParent ? (
          <>
            <ZuntoButton
              width="100%"
              mt={10}
              label="Edit Allowance"
              onPress={() => navigate('SetAllowance', {childMemberId, edit: true})}
            />
            <ZuntoButton
              width="100%"
              mt={10}
              theme="secondary"
              label="Delete Allowance"
              onPress={handleDelete}
            />
          </>
        ) : null}
      </Card>
    </ScrollView>
  )
}
