import {useReturnToApp} from '@/core/hooks/useReturnToApp'
import {useAppDispatch} from '@/store/hooks'
import {getCurrentUserMemberId} from '@/store/members/selectors'

/**
 * Runs whenever the member comes back to the application in time. Whoever stays away too long is being signed out, and
 * a question in their name would get in the way of that.
 */
export const useMembersReturn = (onReturn: () => void) => {
  const dispatch = useAppDispatch()
  useReturnToApp(() =>
    dispatch((_, getState) => {
      if (getCurrentUserMemberId(getState())) onReturn()
    }),
  )
}
