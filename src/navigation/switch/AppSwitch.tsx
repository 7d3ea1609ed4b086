import {useGenericModals} from '@/overlays/generic-modals'
import {useStartLink} from '../links/useStartLink'
import {AppStack} from '../stacks/AppStack'
import {NewerOnboardingStack, OlderOnboardingStack, PreOnboardingStack} from '../stacks/signedOutStacks'
import {NewerAppSwitchContext, OlderAppSwitchContext} from './AppSwitchContext'
import {RootStack} from './RootStack'
import {storeFirstLaunch, useFirstLaunch} from './useFirstLaunch'

interface Props {
  hasUserOnboardedOnZunto: boolean
}

/** Passing the first launch shows the signed-out stack at once. */
export const OlderAppSwitch = ({hasUserOnboardedOnZunto}: Props) => {
  useGenericModals()
  const {hasUserOnboarded, setHasUserOnboarded} = useFirstLaunch()
  useStartLink(hasUserOnboarded && !hasUserOnboardedOnZunto)

  const setUserAsOnboarded = () => {
    setHasUserOnboarded(true)
    storeFirstLaunch()
  }

  return (
    <OlderAppSwitchContext value={{hasUserOnboarded, setUserAsOnboarded}}>
      {!hasUserOnboarded ? (
        <RootStack route="PreOnboardingStack" getStack={() => PreOnboardingStack} />
      ) : hasUserOnboardedOnZunto ? (
        <RootStack route="AppStack" getStack={() => AppStack} />
      ) : (
        <RootStack route="OnboardingStack" getStack={() => OlderOnboardingStack} />
      )}
    </OlderAppSwitchContext>
  )
}

/** The welcome is the first screen of the signed-out stack, and stays it until the next start. */
export const NewerAppSwitch = ({hasUserOnboardedOnZunto}: Props) => {
  useGenericModals()
  const {hasUserOnboarded, isRead} = useFirstLaunch()
  useStartLink(isRead && !hasUserOnboardedOnZunto)

  return (
    <NewerAppSwitchContext value={{hasUserOnboarded, setUserAsOnboarded: storeFirstLaunch}}>
      {hasUserOnboardedOnZunto ? (
        <RootStack route="AppStack" getStack={() => AppStack} />
      ) : (
        <RootStack route="OnboardingStack" getStack={() => NewerOnboardingStack} />
      )}
    </NewerAppSwitchContext>
  )
}
