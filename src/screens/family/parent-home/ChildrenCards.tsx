import {SkeletonArea} from '@/design-system/skeleton/SkeletonArea'
import {fetchChildrensTasks} from '@/store/earn/weekActions'
import {useAppSelector} from '@/store/hooks'
import {sortedChildrenState} from '@/store/members/selectors'
import {useLoadOnOpen} from '@/store/requests/useLoadOnOpen'
import {ChildCard} from '../child-card/ChildCard'
import {ChildConnectedCard, PLACEHOLDER} from '../child-card/ChildConnectedCard'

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
