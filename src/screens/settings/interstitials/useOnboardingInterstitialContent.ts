/*
 * Supplies the translated title and paragraph of each introduction page together with the name of
 * its drawing. The texts are looked up each time the hook runs, so callers pick finished pages by
 * name; only the welcome page has to be called first.
 */
import {useTranslation} from '@/core/hooks/useTranslation'

/**
 * The drawing is a plain string here, so the compiler doesn't check that such a drawing exists.
 */
export interface InterstitialPage {
  /** A drawing of the registry. */
  drawing: string
  title: string
  paragraph: string
}

export const useOnboardingInterstitialContent = () => {
  const {t} = useTranslation('onboardingInterstitial')
  return {
    // The defaults fill in only for undefined: a call without arguments puts 6 and 18 into the
    // text, while welcomeTutorial(8) gives 8 and 18. Both numbers reach the paragraph through the
    // placeholders min and max.
    welcomeTutorial: (min = 6, max = 18) => ({
      drawing: 'WelcomeInterstitial',
      title: t('welcome.title'),
      paragraph: t('welcome.paragraph', {min, max}),
    }),
    inviteKidsTutorial: {
      drawing: 'InviteInterstitial',
      title: t('inviteKids.title'),
      paragraph: t('inviteKids.paragraph'),
    },
    addFundsTutorial: {
      drawing: 'AddFundsInterstitial',
      title: t('addFunds.title'),
      paragraph: t('addFunds.paragraph'),
    },
    reactSpendingsTutorial: {
      drawing: 'ReactInterstitial',
      title: t('reactSpendings.title'),
      paragraph: t('reactSpendings.paragraph'),
    },
    choresTutorial: {
      drawing: 'TasksInterstitial',
      title: t('chores.title'),
      paragraph: t('chores.paragraph'),
    },
    zuntoSmartCardTutorial: {
      drawing: 'SmartCardInterstitial',
      title: t('childWallet.title'),
      paragraph: t('childWallet.paragraph'),
    },
    trackYourSpendingTutorial: {
      drawing: 'TrackingInterstitial',
      title: t('trackYourSpending.title'),
      paragraph: t('trackYourSpending.paragraph'),
    },
    stayInTheLoopTutorial: {
      drawing: 'NotificationInterstitial',
      title: t('stayInTheLoop.title'),
      paragraph: t('stayInTheLoop.paragraph'),
    },
    payDayTutorial: {
      drawing: 'PayDayInterstitial',
      title: t('payDay.title'),
      paragraph: t('payDay.paragraph'),
    },
    playAndLearnChildTutorial: {
      drawing: 'PlayInterstitial',
      title: t('playAndLearnChild.title'),
      paragraph: t('playAndLearnChild.paragraph'),
    },
    playAndLearnParentTutorial: {
      drawing: 'PlayInterstitial',
      title: t('playAndLearnChild.title'),
      paragraph: t('playAndLearnParent.paragraph'),
    },
  } as const
}
