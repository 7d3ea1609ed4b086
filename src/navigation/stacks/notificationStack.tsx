/*
 * Wraps the notifications screen in a stack of its own and works out from the store whether that
 * stack is hidden.
 */
import {useAppSelector} from '@/store/hooks'
import {isCurrentUserChild} from '@/store/members/selectors'
import {signedIn} from '../registry/signedInScreens'
import {useIsFirstVisit} from './useIsFirstVisit'
import {StackNavigator} from './StackNavigator'
import {titled} from './titled'

export const NotificationStackNavigator = () => {
  const isFirstVisit = useIsFirstVisit('shownNotificationOnboardingInterstitial')
  const isChild = useAppSelector(isCurrentUserChild)
  // Both must hold: a child whose flag is already set gives false, and so does a first visit by
  // anybody else.
  return (
    <StackNavigator<'NotificationStack'>
      isHidden={isChild && isFirstVisit}
      screens={{
        NotificationScreen: {
          screen: signedIn.NotificationScreen,
          header: titled('Notifications'),
        },
      }}
    />
  )
}
