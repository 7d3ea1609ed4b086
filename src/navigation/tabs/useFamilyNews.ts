import {useEffect, useEffectEvent} from 'react'
import {push} from '@/platform/push'
import {useAppDispatch} from '@/store/hooks'
import {fetchFamilyNews} from '@/store/members/familyNews'
import {useMembersReturn} from './useMembersReturn'

/** Asks what the others have done whenever a push tells that something has happened, or somebody comes back. */
export const useFamilyNews = () => {
  const dispatch = useAppDispatch()
  const ask = () => void dispatch(fetchFamilyNews())
  const hear = useEffectEvent(ask)
  useEffect(() => push.subscribe(() => hear()), [])
  useMembersReturn(ask)
}
