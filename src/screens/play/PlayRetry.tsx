/*
 * Connects the error page to the store: the play loading flag drives its refresh control, and a
 * refresh dispatches loadPlay.
 */
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {isCurrentUserChild} from '@/store/members/selectors'
import {loadPlay} from '@/store/play/actions'
import {selectIsPlayLoading} from '@/store/play/selectors'
import {PlayError} from './home/PlayError'

/** Stands where lessons or a child's answers didn't come, and fetches them again. */
export const PlayRetry = ({childMemberId}: {childMemberId: string}) => {
  const dispatch = useAppDispatch()
  // A child loads without an id; for anyone else the request names the child.
  const isChild = useAppSelector(isCurrentUserChild)
  const isLoading = useAppSelector(selectIsPlayLoading)
  return (
    <PlayError
      isLoading={isLoading}
      onRefresh={() => void dispatch(loadPlay(isChild ? undefined : childMemberId))}
    />
  )
}
