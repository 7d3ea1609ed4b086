import {useEffect} from 'react'
import {ScrollView} from 'react-native'
import {goBack} from '@/routing/navigation'
import {useScreenParams} from '@/routing/screen'
import {useAppDispatch} from '@/store/hooks'
import {clearMembersState} from '@/store/members/setters'
import {clearCurrentUserState} from '@/store/session/actions'
import {ActivationCard} from './ActivationCard'

/** Where a parent ends up who signs in before the e-mail address is proved. */
export const ConfirmParentActivation = () => {
  const dispatch = useAppDispatch()
  const {email} = useScreenParams('ConfirmParentActivation')

  // The sign-in screen beneath would send a member that it still knows straight back here.
  useEffect(
    () => () => {
      dispatch(clearCurrentUserState())
      dispatch(clearMembersState())
    },
    [dispatch],
  )

  return (
    <ScrollView>
      <ActivationCard email={email} onBackToLogin={goBack} />
    </ScrollView>
  )
}
