import {useEffect, useState} from 'react'
import {SkeletonArea} from '@/design-system/skeleton/SkeletonArea'
import {useSkeletonData} from '@/design-system/skeleton/useSkeletonData'
import {batch} from '@/store/batch'
import {selectCardIsLoading} from '@/store/cards/selectors'
import {selectActiveTaskPayoutsLoading} from '@/store/earn/selectors'
import {getActiveTaskPayouts} from '@/store/earn/taskActions'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {selectCurrentUserIsLoading} from '@/store/members/requestSelectors'
import {sortedChildrenState} from '@/store/members/selectors'
import type {AppThunk, RootState} from '@/store/types'
import {ChildCard} from '../child-card/ChildCard'
import {ChildConnectedCard, PLACEHOLDER} from '../child-card/ChildConnectedCard'
import {afterPaint} from './afterPaint'

export const selectIsHomeLoading = (state: RootState) =>
  selectCardIsLoading(state) || selectCurrentUserIsLoading(state) || selectActiveTaskPayoutsLoading(state)

/** Every child's tasks, side by side. The screen hears once that they are on their way, not once a child. */
export const fetchChildrensTasks = (): AppThunk => (dispatch, getState) =>
  batch(() => {
    for (const {memberId} of sortedChildrenState(getState())) void dispatch(getActiveTaskPayouts(memberId))
  })

/** One card a child; a grey one until the first loading has ended. */
export const ChildrenCards = () => {
  const dispatch = useAppDispatch()
  const children = useAppSelector(sortedChildrenState)
  const isLoading = useAppSelector(selectIsHomeLoading)
  const [hasBegun, setHasBegun] = useState(false)
  const {connector} = useSkeletonData(
    {
      realData: children,
      isLoadingPredicate: ({increments}) => !hasBegun || (isLoading && increments < 2),
    },
    [hasBegun, isLoading],
  )

  useEffect(
    () =>
      afterPaint(() => {
        dispatch(fetchChildrensTasks())
        setHasBegun(true)
      }),
    [dispatch],
  )

  return (
    <SkeletonArea connect={connector}>
      {connector ? (
        <ChildCard {...PLACEHOLDER} />
      ) : (
        children.map(({memberId}, index) => (
          <ChildConnectedCard key={memberId} childMemberId={memberId} index={index} />
        ))
      )}
    </SkeletonArea>
  )
}
