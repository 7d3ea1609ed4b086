import {useEffect} from 'react'
import {SuccessCard} from '@/components/cards/SuccessCard'
import {backButton} from '@/platform/backButton'
import {analyticsService} from '@/services/analytics/analyticsService'
import {getMembers} from '@/store/members/actions'
import {useServerAction} from '@/store/requests/useServerAction'

/** The family's next load shows the parent as a customer, and with that the application itself. */
export const RegistrationSuccessCard = () => {
  const {run, isLoading, isFailed} = useServerAction(getMembers)
  useEffect(() => analyticsService.trackAttribution('new_parent_account'), [])
  // Behind it lie questions that have been answered for good.
  useEffect(() => backButton.subscribe(() => true), [])
  return (
    <SuccessCard
      iconSource="flagIconNew"
      title="You're All Set!"
      paragraph="Welcome to Zunto!"
      buttonProps={{label: 'Get Started', isLoading, isFailed, onPress: () => void run()}}
    />
  )
}
