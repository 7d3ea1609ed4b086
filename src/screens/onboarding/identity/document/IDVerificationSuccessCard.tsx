/*
 * Tells the parent that the check succeeded, reports the new account to analytics when the card
 * mounts, and leads on to the sign-in with the email as username.
 */
import {useEffect} from 'react'
import {SuccessPage} from '@/components/cards/SuccessPage'
import {navigate} from '@/navigation/navigation'
import {useNoWayBack} from '@/navigation/screen'
import {analyticsService} from '@/services/analytics/analyticsService'
import {useAppSelector} from '@/store/hooks'
import {currentUserState} from '@/store/members/selectors'

/** The next sign-in finds a customer, and opens the application itself. */
export const IDVerificationSuccessCard = () => {
  // Without a current user the username is undefined, and the button still navigates.
  const username = useAppSelector((state) => currentUserState(state)?.email)
  useEffect(() => analyticsService.trackAttribution('new_parent_account'), [])
  useNoWayBack()
  return (
    <SuccessPage
      iconSource="flagIconNew"
      title="Success"
      paragraph="Your ID has been verified!"
      buttonProps={{label: 'Done', onPress: () => navigate('SignIn', {username})}}
    />
  )
}
