import {useEffect} from 'react'
import {SuccessPage} from '@/components/cards/SuccessPage'
import {useNoWayBack} from '@/navigation/screen'
import {analyticsService} from '@/services/analytics/analyticsService'
import {getMembers} from '@/store/members/actions'
import {useServerAction} from '@/store/requests/useServerAction'

/** The family's next load shows the parent as a customer, and with that the application itself. */
export const RegistrationSuccessCard = () => {
  const {run, isLoading, isFailed} = useServerAction(getMembers)
  useEffect(() => analyticsService.trackAttribution('new_parent_account'), [])
  useNoWayBack()
  return (
    <SuccessPage
      iconSource="flagIconNew"
      title="You're All Set!"
      paragraph="Welcome to Zunto!"
      buttonProps={{label: 'Get Started', isLoading, isFailed, onPress: () => void run()}}
    />
  )
}
