import {SkeletonArea} from '@/design-system/skeleton/SkeletonArea'
import {batch} from '@/store/batch'
import {getActiveTaskPayouts} from '@/store/earn/taskActions'
import {useAppSelector} from '@/store/hooks'
import {sortedChildrenState} from '@/store/members/selectors'
import type {Outcome} from '@/store/requests/serverAction'
import {useLoadOnOpen} from '@/store/requests/useLoadOnOpen'
import type {AppThunk} from '@/store/types'
import {ChildCard} from '../child-card/ChildCard'
import {ChildConnectedCard, PLACEHOLDER} from '../child-card/ChildConnectedCard'

/** Every child's tasks, side by side. The screen hears once that they are on their way, not once a child. */
export const fetchChildrensTasks = (): AppThunk<Promise<Outcome<void>[]>> => (dispatch, getState) => {
  let requests: Promise<Outcome<void>>[] = []
  batch(() => {
    requests = sortedChildrenState(getState()).map(({memberId}) => dispatch(getActiveTaskPayouts(memberId)))
  })
  return Promise.all(requests)
}

/** One card a child; a grey one until the first loading has ended. */
export const ChildrenCards = () => {
  const children = useAppSelector(sortedChildrenState)
  const ids = children.map(({memberId}) => memberId)
  const {isWaiting} = useLoadOnOpen(ids.join(), fetchChildrensTasks, {insists: true})

  return (
    <SkeletonArea connect={isWaiting}>
      {isWaiting ? (
        <ChildCard {...PLACEHOLDER} />
      ) : (
        ids.map((memberId, index) => (
          <ChildConnectedCard key={memberId} childMemberId={memberId} index={index} />
        ))
      )}
    </SkeletonArea>
  )
}
