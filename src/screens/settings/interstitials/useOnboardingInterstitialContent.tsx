import type {ReactElement} from 'react'
import {useTranslation} from '@/core/hooks/useTranslation'
import type {Lookup} from '@/core/texts/keys'
import type {AnimationName} from '@/design-system/assets/lottieAnimations'
import type {SvgName} from '@/design-system/assets/svgIcons'
import {Svg} from '@/design-system/components/Svg'

/** A drawing that fills the upper part of the page, or an animation that plays there. */
type Art = {component: ReactElement} | {animation: AnimationName}

export type InterstitialPage = Art & {
  title: string
  paragraph: string
}

const Graphic = ({source}: {source: SvgName}) => <Svg source={source} width="100%" height="100%" />

const page = (drawing: SvgName, title: string, paragraph: string): InterstitialPage => ({
  component: <Graphic source={drawing} />,
  title,
  paragraph,
})

/** Each page is put together when it is asked for: most starts show none. */
const pagesIn = (t: Lookup<'onboardingInterstitial'>) => ({
  welcomeTutorial: (min = 6, max = 18) =>
    page('WelcomeInterstitial', t('welcome.title'), t('welcome.paragraph', {min, max})),
  get inviteKidsTutorial() {
    return page('InviteInterstitial', t('inviteKids.title'), t('inviteKids.paragraph'))
  },
  get addFundsTutorial() {
    return page('AddFundsInterstitial', t('addFunds.title'), t('addFunds.paragraph'))
  },
  get reactSpendingsTutorial() {
    return page('ReactInterstitial', t('reactSpendings.title'), t('reactSpendings.paragraph'))
  },
  get choresTutorial() {
    return page('TasksInterstitial', t('chores.title'), t('chores.paragraph'))
  },
  get zuntoSmartCardTutorial() {
    return page('SmartCardInterstitial', t('childWallet.title'), t('childWallet.paragraph'))
  },
  get trackYourSpendingTutorial() {
    return page('TrackingInterstitial', t('trackYourSpending.title'), t('trackYourSpending.paragraph'))
  },
  get stayInTheLoopTutorial() {
    return page('NotificationInterstitial', t('stayInTheLoop.title'), t('stayInTheLoop.paragraph'))
  },
  get payDayTutorial() {
    return page('PayDayInterstitial', t('payDay.title'), t('payDay.paragraph'))
  },
  get playAndLearnChildTutorial() {
    return page('PlayInterstitial', t('playAndLearnChild.title'), t('playAndLearnChild.paragraph'))
  },
  get playAndLearnParentTutorial() {
    return page('PlayInterstitial', t('playAndLearnChild.title'), t('playAndLearnParent.paragraph'))
  },
})

export const useOnboardingInterstitialContent = () => {
  const {t} = useTranslation('onboardingInterstitial')
  return pagesIn(t)
}
