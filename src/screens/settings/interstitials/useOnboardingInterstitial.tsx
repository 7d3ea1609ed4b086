import {useEffect, useEffectEvent} from 'react'
import {useModalSlot} from '@/overlays/modal-slot'
import {getAgeRestrictionConfig} from '@/store/appConfig/selectors'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {useAppSelector} from '@/store/hooks'
import {isCurrentUserChild} from '@/store/members/selectors'
import {StorageType} from '@/store/storage/types'
import {useStorage} from '@/store/storage/useStorage'
import {OnboardingInterstitialModal} from './OnboardingInterstitialModal'
import {useOnboardingInterstitialContent, type InterstitialPage} from './useOnboardingInterstitialContent'

const NAME = 'Onboarding Interstitial'

interface Introduction {
  flag: StorageType
  pages: () => readonly InterstitialPage[]
  /** False while nobody shall see it yet. */
  isMeant?: boolean
}

const useIntroductions = (hasPlay: boolean): Partial<Record<string, Introduction>> => {
  const pages = useOnboardingInterstitialContent()
  const {MIN_AGE, MAX_AGE} = useAppSelector(getAgeRestrictionConfig)
  const isChild = useAppSelector(isCurrentUserChild)
  return {
    ParentHome: {
      flag: StorageType.SHOWN_PARENT_HOME_ONBOARDING_INTERSTITIAL,
      pages: () => [
        pages.welcomeTutorial(MIN_AGE, MAX_AGE),
        pages.inviteKidsTutorial,
        pages.addFundsTutorial,
      ],
    },
    ParentSpend: {
      flag: StorageType.SHOWN_PARENT_SPEND_ONBOARDING_INTERSTITIAL,
      pages: () => [pages.reactSpendingsTutorial],
    },
    ParentEarn: {
      flag: StorageType.SHOWN_PARENT_EARN_ONBOARDING_INTERSTITIAL,
      pages: () => [pages.choresTutorial],
    },
    ParentPlay: {
      flag: StorageType.SHOWN_PARENT_PLAY_ONBOARDING_INTERSTITIAL,
      pages: () => [pages.playAndLearnParentTutorial],
      isMeant: hasPlay,
    },
    ChildWallet: {
      flag: StorageType.SHOWN_CHILD_WALLET_ONBOARDING_INTERSTITIAL,
      pages: () => [pages.zuntoSmartCardTutorial, pages.trackYourSpendingTutorial],
    },
    ChildEarn: {
      flag: StorageType.SHOWN_CHILD_EARN_ONBOARDING_INTERSTITIAL,
      pages: () => [pages.payDayTutorial],
    },
    ChildPlay: {
      flag: StorageType.SHOWN_CHILD_PLAY_ONBOARDING_INTERSTITIAL,
      pages: () => [pages.playAndLearnChildTutorial],
      isMeant: hasPlay,
    },
    NotificationScreen: {
      flag: StorageType.SHOWN_NOTIFICATION_ONBOARDING_INTERSTITIAL,
      pages: () => [pages.stayInTheLoopTutorial],
      isMeant: isChild,
    },
  }
}

/** Introduces a tab at its first visit, once for each installation. Its screen shows from then on. */
export const useOnboardingInterstitial = (routeName: string) => {
  const hasPlay = useFeatureFlag('PLAY_FEATURE')
  const introductions = useIntroductions(hasPlay)
  const {storage, setValue} = useStorage()
  const {openModal, closeModal} = useModalSlot()

  const introduce = useEffectEvent(() => {
    const introduction = introductions[routeName]
    if (!introduction || introduction.isMeant === false || storage[introduction.flag]) return
    const pages = introduction.pages()
    setValue({key: introduction.flag, value: true})
    openModal({
      name: NAME,
      label: pages[0].title,
      component: <OnboardingInterstitialModal pages={pages} onClose={() => closeModal({name: NAME})} />,
      config: {customStyles: true, animationType: 'none'},
    })
  })

  useEffect(() => introduce(), [routeName, hasPlay])
}
