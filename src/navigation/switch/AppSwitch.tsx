/*
 * Chooses the root stack, in an older and a newer form that take the same AppStack prop. A given
 * AppStack stands for being signed in; without it the signed-out stacks are shown. Each form reads
 * the first-launch state, passes it down through its own context and hands RootStack a route name
 * with a function that returns the matching component.
 */
import type {ComponentType} from 'react'
import {useGenericModals} from '@/overlays/route-modal-contents/useGenericModals'
import {useStartLink} from '../links/useStartLink'
import {NewerOnboardingStack, OlderOnboardingStack, PreOnboardingStack} from '../stacks/signedOutStacks'
import {NewerAppSwitchContext, OlderAppSwitchContext} from './AppSwitchContext'
import {RootStack} from './RootStack'
import {storeFirstLaunch, useFirstLaunch} from './useFirstLaunch'

interface Props {
  /** What members see, while one is signed in. */
  AppStack?: ComponentType
}

/** Passing the first launch shows the signed-out stack at once. */
export const OlderAppSwitch = ({AppStack}: Props) => {
  useGenericModals()
  const {hasUserOnboarded, setHasUserOnboarded, isRead} = useFirstLaunch()
  // True only once the first launch is passed and no AppStack is given, the very case in which
  // OlderOnboardingStack is shown.
  useStartLink(hasUserOnboarded && !AppStack)

  const setUserAsOnboarded = () => {
    // The state change swaps the stack in this run; storing it covers later starts.
    setHasUserOnboarded(true)
    storeFirstLaunch()
  }

  return (
    <OlderAppSwitchContext value={{hasUserOnboarded, isRead, setUserAsOnboarded}}>
      {!hasUserOnboarded ? (
        <RootStack route="PreOnboardingStack" getStack={() => PreOnboardingStack} />
      ) : AppStack ? (
        <RootStack route="AppStack" getStack={() => AppStack} />
      ) : (
        <RootStack route="OnboardingStack" getStack={() => OlderOnboardingStack} />
      )}
    </OlderAppSwitchContext>
  )
}

/** The welcome is the first screen of the signed-out stack, and stays it until the next start. */
export const NewerAppSwitch = ({AppStack}: Props) => {
  useGenericModals()
  const {hasUserOnboarded, isRead} = useFirstLaunch()
  useStartLink(isRead && !AppStack)

  // Passes storeFirstLaunch with no state setter, since NewerOnboardingStack drops its Welcome
  // entry once hasUserOnboarded is true.
  return (
    <NewerAppSwitchContext value={{hasUserOnboarded, isRead, setUserAsOnboarded: storeFirstLaunch}}>
      {AppStack ? (
        <RootStack route="AppStack" getStack={() => AppStack} />
      ) : (
        <RootStack route="OnboardingStack" getStack={() => NewerOnboardingStack} />
      )}
    </NewerAppSwitchContext>
  )
}
