import {type ComponentType, useEffect, useEffectEvent, useSyncExternalStore, useState} from 'react'
import {areWordsTyped} from '@/core/form/Form'
import {captureException} from '@/core/tracking/breadcrumbs'
import {useLoaderWhile} from '@/overlays/loader/useLoaderWhile'
import {useGenericModals} from '@/overlays/route-modal-contents/useGenericModals'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {useAppSelector} from '@/store/hooks'
import {isCurrentUserOnboardedOnZunto} from '@/store/members/selectors'
import {runAfterInteractions} from '@/platform/interactions'
import {keyboard} from '@/platform/keyboard'
import {updates} from '@/platform/updates'
import {useHeldLink} from '@/routing/links/heldLink'
import {canGoBack} from '@/routing/navigation'
import {navigationRef} from '@/routing/navigationRef'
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

/** Whether people have opened a screen, or are about to type or have typed words: another generation would take that. */
const hasBegun = () => canGoBack() || keyboard.hasField() || areWordsTyped()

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
  const mayRestart = useEffectEvent(() => isSignedIn || !hasBegun())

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

/**
 * The server says which generation people see; until it has said so, it is the older one. Whoever has begun goes on
 * in the one that they began in.
 */
const useIsNewer = (isSignedIn: boolean) => {
  const wanted = useFeatureFlag('ONBOARDING_PHASE_1')
  const [shown, setShown] = useState(wanted)

  useEffect(() => {
    // Members see the same in both.
    if (wanted === shown || isSignedIn) return
    const change = () => {
      if (!hasBegun()) setShown(wanted)
    }
    change()
    let task: ReturnType<typeof runAfterInteractions> | undefined
    const end = navigationRef.addListener('state', () => {
      // What has been typed on a screen that is left goes when it has slid away.
      task?.cancel()
      task = runAfterInteractions(change)
    })
    return () => {
      end()
      task?.cancel()
    }
  }, [wanted, shown, isSignedIn])

  return shown
}

export const AppSwitchChooser = () => {
  const AppStack = useAppStack(!!useAppSelector(isCurrentUserOnboardedOnZunto))
  const isNewer = useIsNewer(!!AppStack)
  return isNewer ? <NewerAppSwitch AppStack={AppStack} /> : <OlderAppSwitch AppStack={AppStack} />
}
