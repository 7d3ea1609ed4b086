import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import type {ScreenName} from '../registry/ScreenRegistry'
import type {ScreenRoute} from '../routes'
import {StackNavigator} from '../stacks/StackNavigator'
import {useIsFirstVisit} from '../stacks/useIsFirstVisit'

interface Props {
  route: ScreenRoute
  screen: ScreenName
  isHidden?: boolean
}

/** One screen under the wallet row. */
const TabStack = ({route, screen, isHidden}: Props) => (
  <StackNavigator
    isHidden={isHidden}
    header={{showHeaderTitleContent: false, showWalletContent: true}}
    screens={[{route, screen}]}
  />
)

// Until its introduction has been opened, a tab's screen loads out of sight.

export const ParentHomeStackNavigator = () => (
  <TabStack
    route="ParentHome"
    screen="ParentHomeScreen"
    isHidden={useIsFirstVisit('shownParentHomeOnboardingInterstitial')}
  />
)

export const ParentWalletStackNavigator = () => <TabStack route="ParentWallet" screen="ParentWalletScreen" />

export const ParentSpendStackNavigator = () => (
  <TabStack
    route="ParentSpend"
    screen="ParentSpendScreen"
    isHidden={useIsFirstVisit('shownParentSpendOnboardingInterstitial')}
  />
)

export const ParentEarnStackNavigator = () => (
  <TabStack
    route="ParentEarn"
    screen="ParentEarnScreen"
    isHidden={useIsFirstVisit('shownParentEarnOnboardingInterstitial')}
  />
)

export const ParentPlayStackNavigator = () => {
  const hasPlay = useFeatureFlag('PLAY_FEATURE')
  const isFirstVisit = useIsFirstVisit('shownParentPlayOnboardingInterstitial')
  return (
    <TabStack
      route="ParentPlay"
      screen={hasPlay ? 'ParentPlay' : 'ParentPlayComingSoon'}
      isHidden={hasPlay && isFirstVisit}
    />
  )
}

export const ChildHomeStackNavigator = () => <TabStack route="ChildHome" screen="ChildHome" />

export const ChildWalletStackNavigator = () => (
  <TabStack
    route="ChildWallet"
    screen="ChildWalletScreen"
    isHidden={useIsFirstVisit('shownChildWalletOnboardingInterstitial')}
  />
)

export const ChildEarnStackNavigator = () => (
  <TabStack
    route="ChildEarn"
    screen="ChildEarn"
    isHidden={useIsFirstVisit('shownChildEarnOnboardingInterstitial')}
  />
)

export const ChildPlayStackNavigator = () => {
  const hasPlay = useFeatureFlag('PLAY_FEATURE')
  const isFirstVisit = useIsFirstVisit('shownChildPlayOnboardingInterstitial')
  return (
    <TabStack
      route="ChildPlay"
      screen={hasPlay ? 'ChildPlayScreen' : 'ChildPlayComingSoon'}
      isHidden={hasPlay && isFirstVisit}
    />
  )
}
