import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {useAppSelector} from '@/store/hooks'
import {isCurrentUserOnboardedOnZunto} from '@/store/members/selectors'
import {NewerAppSwitch, OlderAppSwitch} from './AppSwitch'

/** The server says which generation people see; until it has said so, it is the older one. */
export const AppSwitchChooser = () => {
  const hasUserOnboardedOnZunto = !!useAppSelector(isCurrentUserOnboardedOnZunto)
  const AppSwitch = useFeatureFlag('ONBOARDING_PHASE_1') ? NewerAppSwitch : OlderAppSwitch
  return <AppSwitch hasUserOnboardedOnZunto={hasUserOnboardedOnZunto} />
}
