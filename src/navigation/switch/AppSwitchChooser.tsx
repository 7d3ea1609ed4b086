import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {useAppSelector} from '@/store/hooks'
import {isCurrentUserOnboardedOnZunto} from '@/store/members/selectors'
import {NewerAppSwitch, OlderAppSwitch} from './AppSwitch'
import {useAppStack} from './useAppStack'

/** The server says which generation people see; until it has said so, it is the older one. */
export const AppSwitchChooser = () => {
  const AppStack = useAppStack(!!useAppSelector(isCurrentUserOnboardedOnZunto))
  const AppSwitch = useFeatureFlag('ONBOARDING_PHASE_1') ? NewerAppSwitch : OlderAppSwitch
  return <AppSwitch AppStack={AppStack} />
}
