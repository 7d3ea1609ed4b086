import {useEffect} from 'react'
import {ActivationCard} from './ActivationCard'
import {useLogout} from '@/screens/session/sign-out/useLogout'
import {analyticsService} from '@/core/analytics/analyticsService'
import {useAppSelector} from '@/store/hooks'
import {currentUserState} from '@/store/members/selectors'
import type {SignUpStepProps} from './types'
import {useShownTitle} from './useShownTitle'

/** The end of a parent's sign-up. */
export const AccountCreatedCard = ({formData, ...page}: SignUpStepProps) => {
  // Whoever comes back to an unfinished sign-up has typed nothing, but is signed in.
  const memberEmail = useAppSelector((state) => currentUserState(state)?.email)
  const email = formData.email ?? memberEmail ?? ''
  const {logout} = useLogout()
  useShownTitle('Account Created', page)
  useEffect(() => analyticsService.trackAttribution('new_parent_registration'), [])

  return <ActivationCard email={email} onBackToLogin={() => void logout({username: email})} />
}
