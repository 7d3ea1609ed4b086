import {useEffect} from 'react'
import {SkeletonArea} from '@/design-system/skeleton/SkeletonArea'
import {useSkeletonData} from '@/design-system/skeleton/useSkeletonData'
import {batch} from '@/store/batch'
import {selectCardIsLoading} from '@/store/cards/selectors'
import {selectActiveTaskPayoutsLoading} from '@/store/earn/selectors'
import {getActiveTaskPayouts} from '@/store/earn/taskActions'
import {useAppSelector, useAppStore} from '@/store/hooks'
import {selectCurrentUserIsLoading} from '@/store/members/requestSelectors'
import {sortedChildrenState} from '@/store/members/selectors'
import type {AppThunk, RootState} from '@/store/types'
import {ChildConnectedCard} from '../child-card/ChildConnectedCard'

export const selectIsHomeLoading = (state: RootState) =>
  selectCardIsLoading(state) || selectCurrentUserIsLoading(state) || selectActiveTaskPayoutsLoading(state)

/** Every child's tasks, side by side. The screen hears once that they are on their way, not once a child. */
export const fetchChildrensTasks = (): AppThunk => (dispatch, getState) =>
  batch(() => {
    for (const {memberId} of sortedChildrenState(getState())) void dispatch(getActiveTaskPayouts(memberId))
  })

const PLACEHOLDER = [{memberId: '1'}]

/** One card a child; grey ones until the first loading has ended. */
export const ChildrenCards = () => {
  const {dispatch, getState} = useAppStore()
  const children = useAppSelector(sortedChildrenState)
  const isLoading = useAppSelector(selectIsHomeLoading)

  // Before the next effect, which so learns at once that loading has begun: no card is drawn in vain.
  useEffect(() => void dispatch(fetchChildrensTasks()), [dispatch])

  const {connector, data = []} = useSkeletonData<readonly {memberId: string}[]>(
    {
      realData: children,
      placeHolderData: PLACEHOLDER,
      isLoadingPredicate: ({increments}) => selectIsHomeLoading(getState()) && increments < 2,
    },
    [isLoading],
  )

  return (
    <SkeletonArea connect={connector}>
      {data.map(({memberId}) => (
        <ChildConnectedCard key={memberId} childMemberId={memberId} />
      ))}
    </SkeletonArea>
  )
}
