import {type ComponentType, useEffect, useEffectEvent, useSyncExternalStore, useState} from 'react'
import {areWordsTyped} from '@/core/form/Form'
import {captureException} from '@/core/tracking/breadcrumbs'
import {useLoaderWhile} from '@/overlays/loader/useLoaderWhile'
import {useGenericModals} from '@/overlays/route-modal-contents/useGenericModals'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {useAppSelector} from '@/store/hooks'
import {getCurrentUserMemberId, isCurrentUserOnboardedOnZunto} from '@/store/members/selectors'
import type {RootState} from '@/store/types'
import {keyboard} from '@/platform/keyboard'
import {updates} from '@/platform/updates'
import {useHeldLink} from '@/routing/links/heldLink'
import {canGoBack} from '@/routing/navigation'
import {NewerOnboardingStack, OlderOnboardingStack, PreOnboardingStack} from '../stacks/signedOutStacks'
import {NewerAppSwitchContext, OlderAppSwitchContext} from '@/routing/AppSwitchContext'
import {RootStack} from './RootStack'
import {storeFirstLaunch, useFirstLaunch} from './useFirstLaunch'

interface Props {
  /** What members see, while one is signed in. */
  AppStack?: ComponentType
}

/** Passing the first launch shows the signed-out stack at once. */
const OlderAppSwitch = ({AppStack}: Props) => {
  useGenericModals()
  const {hasUserOnboarded, setHasUserOnboarded, isRead} = useFirstLaunch()
  useHeldLink(hasUserOnboarded && !AppStack)

  const setUserAsOnboarded = () => {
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
const NewerAppSwitch = ({AppStack}: Props) => {
  useGenericModals()
  const {hasUserOnboarded, isRead} = useFirstLaunch()
  useHeldLink(isRead && !AppStack)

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

/** Whether people have opened a screen or typed words, which another generation would take from them. */
const hasBegun = () => canGoBack() || areWordsTyped()

const PAUSE = 2000

let loaded: ComponentType | undefined
const listeners = new Set<() => void>()

const subscribe = (listener: () => void) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

const load = async (mayRestart: () => boolean) => {
  loaded = (await updates.load(() => import('../stacks/AppStack'), mayRestart)).AppStack
  listeners.forEach((listener) => listener())
}

/**
 * What members see. In a browser it comes while people sign in, and whoever is quicker waits for it; a phone has
 * it at hand. Its coming draws nothing again for anybody else.
 */
const useAppStack = (isSignedIn: boolean) => {
  const AppStack = useSyncExternalStore(subscribe, () => (isSignedIn ? loaded : undefined))
  useLoaderWhile(isSignedIn && !AppStack)
  // Nobody loses what they are typing.
  const mayRestart = useEffectEvent(() => isSignedIn || !(hasBegun() || keyboard.hasField()))

  useEffect(() => {
    let retry: ReturnType<typeof setTimeout>
    const attempt = () =>
      load(() => mayRestart()).catch((error) => {
        captureException(error)
        retry = setTimeout(attempt, PAUSE)
      })
    void attempt()
    return () => clearTimeout(retry)
  }, [])

  return AppStack
}

/** So long somebody may be in an empty field before the first key is pressed. */
const PATIENCE = 5000
const LOOK_AGAIN = 500

/** The member who has signed in half-way through the sign-up. */
const selectNewcomer = (state: RootState) =>
  isCurrentUserOnboardedOnZunto(state) ? '' : getCurrentUserMemberId(state)

/**
 * The server says which generation people see; until it has said so, it is the older one. Whoever has opened a screen
 * or types goes on in the one that they began in, until they have signed in: only the right one leads on from there.
 */
const useIsNewer = (isSignedIn: boolean) => {
  const wanted = useFeatureFlag('ONBOARDING_PHASE_1')
  const newcomer = useAppSelector(selectNewcomer)
  const [{shown, shownTo}, show] = useState({shown: wanted, shownTo: newcomer})
  // Before the sign-in screen is drawn again, which would lead on at once.
  if (newcomer !== shownTo) show({shown: wanted, shownTo: newcomer})

  useEffect(() => {
    // Members see the same in both.
    if (wanted === shown || isSignedIn) return
    let lastUse = Date.now()
    const look = () => {
      if (hasBegun()) lastUse = Date.now()
      else if (!keyboard.hasField() || Date.now() - lastUse > PATIENCE)
        show((before) => ({...before, shown: wanted}))
    }
    look()
    const timer = setInterval(look, LOOK_AGAIN)
    return () => clearInterval(timer)
  }, [wanted, shown, isSignedIn])

  return shown
}

export const AppSwitchChooser = () => {
  const AppStack = useAppStack(!!useAppSelector(isCurrentUserOnboardedOnZunto))
  const isNewer = useIsNewer(!!AppStack)
  return isNewer ? <NewerAppSwitch AppStack={AppStack} /> : <OlderAppSwitch AppStack={AppStack} />
}
