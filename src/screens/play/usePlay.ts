import {useAppSelector} from '@/store/hooks'
import {isCurrentUserChild} from '@/store/members/selectors'
import {loadPlay} from '@/store/play/actions'
import {selectIsPlayReady} from '@/store/play/selectors'
import {placeOf, useLoadOnOpen} from '@/store/requests/useLoadOnOpen'

/** For pages above the tab, which has mostly brought the lessons and the child's answers already. */
export const usePlay = (childMemberId: string) => {
  const isChild = useAppSelector(isCurrentUserChild)
  const isReady = useAppSelector((state) => selectIsPlayReady(state, childMemberId))
  const load = () => loadPlay(isChild ? undefined : childMemberId)
  const loading = useLoadOnOpen(isReady ? '' : childMemberId, load)
  return {isReady, isLost: placeOf(loading, isReady) === 'lost', reload: loading.reload}
}
