import {useAppSelector} from '@/store/hooks'
import {getCurrentUserMemberId, isCurrentUserParent} from '@/store/members/selectors'
import {loadPlay} from '@/store/play/actions'
import {useLoadOnOpen} from '@/store/requests/useLoadOnOpen'
import {PlayScreenBody, type PlayScreenBodyProps} from './PlayScreenBody'

type Props = Omit<PlayScreenBodyProps, 'childMemberId' | 'fetch'> & {
  /** For a parent: the child to look at, empty until one is chosen. Children see their own home. */
  childMemberId?: string
}

/** The Play home of one child. */
export const PlayScreenContent = ({childMemberId, ...scroll}: Props) => {
  const memberId = useAppSelector(getCurrentUserMemberId)
  const isParent = useAppSelector(isCurrentUserParent)
  const shownMemberId = childMemberId || (isParent ? '' : memberId)
  const {reload} = useLoadOnOpen(shownMemberId, () => loadPlay(childMemberId))
  return <PlayScreenBody {...scroll} childMemberId={shownMemberId} fetch={() => void reload()} />
}
