import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {signedIn} from '../registry/signedInScreens'
import {useIsFirstVisit} from '../stacks/useIsFirstVisit'
import {TabStack} from './TabStack'

// Until its introduction has been opened, a tab's screen loads out of sight.

export const ParentHomeStackNavigator = () => (
  <TabStack
    route="ParentHome"
    screen={signedIn.ParentHomeScreen}
    isHidden={useIsFirstVisit('shownParentHomeOnboardingInterstitial')}
  />
)

export const ParentWalletStackNavigator = () => (
  <TabStack route="ParentWallet" screen={signedIn.ParentWalletScreen} />
)

export const ParentSpendStackNavigator = () => (
  <TabStack
    route="ParentSpend"
    screen={signedIn.ParentSpendScreen}
    isHidden={useIsFirstVisit('shownParentSpendOnboardingInterstitial')}
  />
)

export const ParentEarnStackNavigator = () => (
  <TabStack
    route="ParentEarn"
    screen={signedIn.ParentEarnScreen}
    isHidden={useIsFirstVisit('shownParentEarnOnboardingInterstitial')}
  />
)

export const ParentPlayStackNavigator = () => {
  const hasPlay = useFeatureFlag('PLAY_FEATURE')
  const isFirstVisit = useIsFirstVisit('shownParentPlayOnboardingInterstitial')
  return (
    <TabStack
      route="ParentPlay"
      screen={hasPlay ? signedIn.ParentPlay : signedIn.ParentPlayComingSoon}
      isHidden={hasPlay && isFirstVisit}
    />
  )
}

export const ChildHomeStackNavigator = () => <TabStack route="ChildHome" screen={signedIn.ChildHome} />

export const ChildWalletStackNavigator = () => (
  <TabStack
    route="ChildWallet"
    screen={signedIn.ChildWalletScreen}
    isHidden={useIsFirstVisit('shownChildWalletOnboardingInterstitial')}
  />
)

export const ChildEarnStackNavigator = () => (
  <TabStack
    route="ChildEarn"
    screen={signedIn.ChildEarn}
    isHidden={useIsFirstVisit('shownChildEarnOnboardingInterstitial')}
  />
)

export const ChildPlayStackNavigator = () => {
  const hasPlay = useFeatureFlag('PLAY_FEATURE')
  const isFirstVisit = useIsFirstVisit('shownChildPlayOnboardingInterstitial')
  return (
    <TabStack
      route="ChildPlay"
      screen={hasPlay ? signedIn.ChildPlayScreen : signedIn.ChildPlayComingSoon}
      isHidden={hasPlay && isFirstVisit}
    />
  )
}
