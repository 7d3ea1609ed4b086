import {useEffect, useState} from 'react'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {useAppSelector} from '@/store/hooks'
import {isCurrentUserOnboardedOnZunto} from '@/store/members/selectors'
import {canGoBack, restart} from '../navigation'
import {navigationRef} from '../navigationRef'
import {NewerAppSwitch, OlderAppSwitch} from './AppSwitch'
import {useAppStack} from './useAppStack'

/** Whoever came by a mailed link has no other way back to the screen. */
const isChoosingPassword = () => navigationRef.getCurrentRoute()?.name === 'ResetPassword'

/** The server says which generation people see; until it has said so, it is the older one. */
const useIsNewer = (isSignedIn: boolean) => {
  const wanted = useFeatureFlag('ONBOARDING_PHASE_1')
  const [shown, setShown] = useState(wanted)

  useEffect(() => {
    if (wanted === shown) return undefined
    const change = () => {
      if (isChoosingPassword()) return
      // The library hands the open screens on to the other generation, where only the members' ones are the same.
      if (!isSignedIn && canGoBack()) restart()
      setShown(wanted)
    }
    change()
    return navigationRef.addListener('state', change)
  }, [wanted, shown, isSignedIn])

  return shown
}

export const AppSwitchChooser = () => {
  const AppStack = useAppStack(!!useAppSelector(isCurrentUserOnboardedOnZunto))
  const isNewer = useIsNewer(!!AppStack)
  return isNewer ? <NewerAppSwitch AppStack={AppStack} /> : <OlderAppSwitch AppStack={AppStack} />
}
