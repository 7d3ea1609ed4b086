import {useEffect, useEffectEvent} from 'react'
import {useReturnToApp} from '@/core/hooks/useReturnToApp'
import {push} from '@/platform/push'
import {updateCardBalance} from '@/store/cards/actions'
import {useAppDispatch} from '@/store/hooks'
import {getMembers} from '@/store/members/actions'

/** Money and cards change by other hands, too: they are looked at anew when a push tells so, or somebody comes back. */
export const useFamilyNews = () => {
  const dispatch = useAppDispatch()
  const load = async () => {
    const {ok} = await dispatch(getMembers())
    if (ok) await dispatch(updateCardBalance())
  }
  const hear = useEffectEvent(() => void load())
  useEffect(() => push.subscribe(() => hear()), [])
  useReturnToApp(() => void load())
}
