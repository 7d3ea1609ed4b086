import {useEffect, useRef} from 'react'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {useAppSelector} from '@/store/hooks'
import {isCurrentUserOnboardedOnZunto} from '@/store/members/selectors'
import {canGoBack, restart} from '../navigation'
import {NewerAppSwitch, OlderAppSwitch} from './AppSwitch'
import {useAppStack} from './useAppStack'

/** The server says which generation people see; until it has said so, it is the older one. */
export const AppSwitchChooser = () => {
  const AppStack = useAppStack(!!useAppSelector(isCurrentUserOnboardedOnZunto))
  const AppSwitch = useFeatureFlag('ONBOARDING_PHASE_1') ? NewerAppSwitch : OlderAppSwitch
  const shown = useRef(AppSwitch)

  // The library hands the open screens on to the other generation, where only the members' ones are the same.
  useEffect(() => {
    if (shown.current !== AppSwitch && !AppStack && canGoBack()) restart()
    shown.current = AppSwitch
  }, [AppSwitch, AppStack])

  return <AppSwitch AppStack={AppStack} />
}
