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

const NAME = 'Onboarding Interstitial'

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

interface Introduction {
  pages: () => readonly InterstitialPage[]
  /** False while nobody shall see it yet. */
  isMeant?: boolean
}

const useIntroductions = (hasPlay: boolean): Record<IntroducedRoute, Introduction> => {
  const pages = useOnboardingInterstitialContent()
  const {MIN_AGE, MAX_AGE} = useAppSelector(getAgeRestrictionConfig)
  const isChild = useAppSelector(isCurrentUserChild)
  return {
    ParentHome: {
      pages: () => [
        pages.welcomeTutorial(MIN_AGE, MAX_AGE),
        pages.inviteKidsTutorial,
        pages.addFundsTutorial,
      ],
    },
    ParentSpend: {pages: () => [pages.reactSpendingsTutorial]},
    ParentEarn: {pages: () => [pages.choresTutorial]},
    ParentPlay: {pages: () => [pages.playAndLearnParentTutorial], isMeant: hasPlay},
    ChildWallet: {pages: () => [pages.zuntoSmartCardTutorial, pages.trackYourSpendingTutorial]},
    ChildEarn: {pages: () => [pages.payDayTutorial]},
    ChildPlay: {pages: () => [pages.playAndLearnChildTutorial], isMeant: hasPlay},
    NotificationScreen: {pages: () => [pages.stayInTheLoopTutorial], isMeant: isChild},
  }
}

/** Introduces a tab at its first visit, once for each installation. Its screen shows from then on. */
export const useOnboardingInterstitial = (route?: IntroducedRoute) => {
  const hasPlay = useFeatureFlag('PLAY_FEATURE')
  const introductions = useIntroductions(hasPlay)
  const {storage, setValue} = useStorage()
  const {openModal, closeModal} = useModalSlot()

  const introduce = useEffectEvent(() => {
    if (!route || introductions[route].isMeant === false || storage[shownFlags[route]]) return
    const pages = introductions[route].pages()
    setValue({key: shownFlags[route], value: true})
    openModal({
      name: NAME,
      component: <OnboardingInterstitialModal pages={pages} onClose={() => closeModal({name: NAME})} />,
      config: {customStyles: true, animationType: 'none'},
    })
  })

  useEffect(() => introduce(), [route, hasPlay])
}
