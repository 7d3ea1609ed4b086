import {useEffect, useState} from 'react'
import {ScrollView} from 'react-native'
import {goBack} from '@/routing/navigation'
import {useScreenParams} from '@/routing/screen'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {selectCurrentUserRegistrationStatus} from '@/store/members/selectors'
import {clearMembersState} from '@/store/members/setters'
import {RegistrationStatus} from '@/store/members/types'
import {clearCurrentUserState} from '@/store/session/actions'
import {ActivationCard} from './ActivationCard'

/** Where a parent ends up who signs in before the e-mail address is proved. */
export const ConfirmParentActivation = () => {
  const dispatch = useAppDispatch()
  const {email} = useScreenParams('ConfirmParentActivation')

  const status = useAppSelector(selectCurrentUserRegistrationStatus)
  // A link opens this page over whatever somebody is doing.
  const [isActivating] = useState(status === RegistrationStatus.pendingActivation)

  // The sign-in screen beneath would send a member that it still knows straight back here.
  useEffect(() => {
    if (!isActivating) return
    return () => {
      dispatch(clearCurrentUserState())
      dispatch(clearMembersState())
    }
  }, [dispatch, isActivating])

  return (
    <ScrollView>
      <ActivationCard email={email} onBackToLogin={goBack} />
    </ScrollView>
  )
}
