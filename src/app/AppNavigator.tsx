/*
 * Holds the navigation container and ties the application's life to it: loading the configuration,
 * uncovering the splash, links, going back, and the end of a session. The hooks and effects run
 * for as long as it is mounted, and those that subscribe hand back their own way to stop. Screen
 * reports come from the container and feed the onboarding interstitial.
 */
import {useEffect} from 'react'
import {DefaultTheme, NavigationContainer} from '@react-navigation/native'
import {useSessionExpire} from './session-expiry/useSessionExpire'
import {prepareSpinners} from '@/design-system/components/spinnerArt'
import {useClosedAtSignOut} from '@/overlays/useClosedAtSignOut'
import {holdBrowserBack} from '@/platform/browserBack'
import {splash} from '@/platform/splash'
import {useOnboardingInterstitial} from '@/screens/settings/interstitials/useOnboardingInterstitial'
import {getAppConfig} from '@/store/appConfig/actions'
import {useAppDispatch} from '@/store/hooks'
import {onSessionRefused} from '@/store/http/renewal'
import {followLogOuts} from '@/store/session/logOut'
import {holdStartLink} from '@/routing/links/heldLink'
import {useIncomingLinks} from '@/routing/links/useIncomingLinks'
import {canGoBack, goBack, navigate} from '@/routing/navigation'
import {navigationRef} from '@/routing/navigationRef'
import {AppSwitchChooser} from '@/navigation/switch/AppSwitchChooser'
import {useScreenReports} from '@/navigation/useScreenReports'

/** The first screen needs a moment to be drawn before the splash uncovers it. */
const SPLASH_TIME = 650

/**
 * The result tells the caller whether there was a screen to leave.
 */
const leaveScreen = () => {
  if (!canGoBack()) return false
  goBack()
  return true
}

const goToSignIn = () => navigate('OnboardingStack', {screen: 'SignIn'})

export const AppNavigator = () => {
  const dispatch = useAppDispatch()
  const {introduced, report} = useScreenReports()
  useOnboardingInterstitial(introduced)
  useIncomingLinks()
  useSessionExpire()
  useClosedAtSignOut()

  // Without void, the dispatch's result would be taken for the effect's cleanup.
  useEffect(() => void dispatch(getAppConfig()), [dispatch])

  useEffect(() => {
    // The spinners wait until the splash has gone; unmounting within the 650 ms cancels both.
    const timer = setTimeout(() => void splash.hide().then(prepareSpinners), SPLASH_TIME)
    return () => clearTimeout(timer)
  }, [])

  useEffect(() => {
    holdStartLink()
    return holdBrowserBack(leaveScreen)
  }, [])

  // A sign-up that needs the session can't go on without it. Members' screens go by themselves.
  useEffect(() => onSessionRefused(goToSignIn), [])
  // What the dispatch returns becomes the cleanup, so followLogOuts has to give back a function
  // that ends the following.
  useEffect(() => dispatch(followLogOuts(goToSignIn)), [dispatch])

  // The container doesn't call onStateChange for the first screen, so onReady reports that one.
  return (
    <NavigationContainer
      ref={navigationRef}
      theme={DefaultTheme}
      documentTitle={{formatter: () => 'Zunto'}}
      navigationInChildEnabled
      onReady={report}
      onStateChange={report}
    >
      <AppSwitchChooser />
    </NavigationContainer>
  )
}
