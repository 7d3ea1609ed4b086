import {useDeferredValue, useState, type PropsWithChildren} from 'react'
import {SkeletonArea} from '@/design-system/skeleton/SkeletonArea'
import {fetchChildrensTasks} from '@/store/earn/weekActions'
import {useAppSelector} from '@/store/hooks'
import {getMembers} from '@/store/members/actions'
import {selectIsFamilyLost} from '@/store/members/requestSelectors'
import {sortedChildrenState} from '@/store/members/selectors'
import {useLoadIfLost} from '@/store/requests/useLoadIfLost'
import {useLoadOnOpen} from '@/store/requests/useLoadOnOpen'
import {ChildCard} from '../child-card/ChildCard'
import {ChildConnectedCard, PLACEHOLDER} from '../child-card/ChildConnectedCard'

/**
 * One card a child; a grey one until the first loading has ended. What lies below comes a moment after them: they
 * would push it down from under a reader's eyes.
 */
export const ChildrenCards = ({children: rest}: PropsWithChildren) => {
  const children = useAppSelector(sortedChildrenState)
  const ids = children.map(({memberId}) => memberId)
  const family = useLoadIfLost(selectIsFamilyLost, getMembers)
  const tasks = useLoadOnOpen(ids.join(), fetchChildrensTasks, {insists: true})
  const isLoading = ids.length === 0 ? family.isMissing : tasks.isWaiting
  // Once drawn, the list takes in a first child at once.
  const [isWaiting, setWaiting] = useState(isLoading)
  if (isWaiting && !isLoading) setWaiting(false)
  const hasRest = useDeferredValue(!isWaiting, false)

  return (
    <>
      <SkeletonArea connect={isWaiting}>
        {isWaiting ? (
          <ChildCard {...PLACEHOLDER} />
        ) : (
          ids.map((memberId, index) => (
            <ChildConnectedCard key={memberId} childMemberId={memberId} index={index} />
          ))
        )}
      </SkeletonArea>
      {hasRest ? rest : null}
    </>
  )
}
