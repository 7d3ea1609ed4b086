/*
 * Decides whether a route still needs its introduction and opens it in the modal slot. A stored
 * flag for each route remembers that it was shown. The hook only checks and opens; the pages are
 * put together inside the modal's component, from the translated texts and the configured ages.
 */
import {useEffect, useEffectEvent} from 'react'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {getAgeRestrictionConfig} from '@/store/appConfig/selectors'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {useAppSelector} from '@/store/hooks'
import {isCurrentUserChild} from '@/store/members/selectors'
import {StorageType} from '@/store/storage/types'
import {useStorage} from '@/store/storage/useStorage'
import {OnboardingInterstitialModal} from './OnboardingInterstitialModal'
import {useOnboardingInterstitialContent, type InterstitialPage} from './useOnboardingInterstitialContent'

/**
 * Opening and closing must use the same name, as closeModal finds the modal by it.
 */
const NAME = 'Onboarding Interstitial'

/**
 * The source of the route type: a route added here also needs its pages in `introductions` before
 * the code compiles.
 */
const shownFlags = {
  ParentHome: StorageType.SHOWN_PARENT_HOME_ONBOARDING_INTERSTITIAL,
  ParentSpend: StorageType.SHOWN_PARENT_SPEND_ONBOARDING_INTERSTITIAL,
  ParentEarn: StorageType.SHOWN_PARENT_EARN_ONBOARDING_INTERSTITIAL,
  ParentPlay: StorageType.SHOWN_PARENT_PLAY_ONBOARDING_INTERSTITIAL,
  ChildWallet: StorageType.SHOWN_CHILD_WALLET_ONBOARDING_INTERSTITIAL,
  ChildEarn: StorageType.SHOWN_CHILD_EARN_ONBOARDING_INTERSTITIAL,
  ChildPlay: StorageType.SHOWN_CHILD_PLAY_ONBOARDING_INTERSTITIAL,
  NotificationScreen: StorageType.SHOWN_NOTIFICATION_ONBOARDING_INTERSTITIAL,
}

export type IntroducedRoute = keyof typeof shownFlags

export const isIntroduced = (route: string): route is IntroducedRoute => route in shownFlags

/** Its texts are looked up once it opens: most starts show none. */
const Introduction = ({route, onClose}: {route: IntroducedRoute; onClose: () => void}) => {
  const pages = useOnboardingInterstitialContent()
  const {MIN_AGE, MAX_AGE} = useAppSelector(getAgeRestrictionConfig)
  // Pages are swiped in the order given here. The welcome page is a function because its text
  // takes the ages; the others are ready objects.
  const introductions: Record<IntroducedRoute, readonly InterstitialPage[]> = {
    ParentHome: [pages.welcomeTutorial(MIN_AGE, MAX_AGE), pages.inviteKidsTutorial, pages.addFundsTutorial],
    ParentSpend: [pages.reactSpendingsTutorial],
    ParentEarn: [pages.choresTutorial],
    ParentPlay: [pages.playAndLearnParentTutorial],
    ChildWallet: [pages.zuntoSmartCardTutorial, pages.trackYourSpendingTutorial],
    ChildEarn: [pages.payDayTutorial],
    ChildPlay: [pages.playAndLearnChildTutorial],
    NotificationScreen: [pages.stayInTheLoopTutorial],
  }
  return <OnboardingInterstitialModal pages={introductions[route]} onClose={onClose} />
}

/** Introduces a tab at its first visit, once for each installation. Its screen shows from then on. */
export const useOnboardingInterstitial = (route?: IntroducedRoute) => {
  const hasPlay = useFeatureFlag('PLAY_FEATURE')
  const isChild = useAppSelector(isCurrentUserChild)
  const {storage, setValue} = useStorage()
  const {openModal, closeModal} = useModalSlot()

  // An effect event reads the latest storage and role without making them dependencies, so storing
  // the flag doesn't run the effect again.
  const introduce = useEffectEvent(() => {
    if (!route || storage[shownFlags[route]]) return
    if (route === 'NotificationScreen' && !isChild) return
    // Returns before anything is stored, so the introduction isn't used up while the feature is
    // off.
    if ((route === 'ParentPlay' || route === 'ChildPlay') && !hasPlay) return
    // Stored on opening and not on closing: a later run finds the flag even if the member never
    // reached the last page.
    setValue({key: shownFlags[route], value: true})
    openModal({
      name: NAME,
      component: <Introduction route={route} onClose={() => closeModal({name: NAME})} />,
      config: {customStyles: true, animationType: 'none'},
    })
  })

  // hasPlay is a dependency so that a play route is tried again when the flag turns on during the
  // visit.
  useEffect(() => introduce(), [route, hasPlay])
}
