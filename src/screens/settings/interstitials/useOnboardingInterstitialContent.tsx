/*
 * Builds the introduction pages, pairing a drawing with a translated title and paragraph. Each
 * entry goes through `page`, which wraps the drawing in an element, so the modal can render it
 * without knowing its name. The parent's and the child's play pages share a drawing and a title
 * and differ in their paragraph.
 */
import type {ReactElement} from 'react'
import {useTranslation} from '@/core/hooks/useTranslation'
import type {AnimationName} from '@/design-system/assets/lottieAnimations'
import type {SvgName} from '@/design-system/assets/svgIcons'
import {Svg} from '@/design-system/components/Svg'

/** A drawing that fills the upper part of the page, or an animation that plays there. */
type Art = {component: ReactElement} | {animation: AnimationName}

/**
 * Readers must test for `component` before they use either kind of art, as the type promises only
 * one of the two.
 */
export type InterstitialPage = Art & {
  title: string
  paragraph: string
}

/**
 * Takes its size from the parent, so the box around it has to have a height.
 */
const Graphic = ({source}: {source: SvgName}) => <Svg source={source} width="100%" height="100%" />

/**
 * Makes the `component` kind of page only; a page with an animation would have to be written out
 * as an object.
 */
const page = (drawing: SvgName, title: string, paragraph: string): InterstitialPage => ({
  component: <Graphic source={drawing} />,
  title,
  paragraph,
})

export const useOnboardingInterstitialContent = () => {
  const {t} = useTranslation('onboardingInterstitial')
  return {
    // A function, since the ages are known only to the caller; without arguments the text gets 6
    // and 18.
    welcomeTutorial: (min = 6, max = 18) =>
      page('WelcomeInterstitial', t('welcome.title'), t('welcome.paragraph', {min, max})),
    inviteKidsTutorial: page('InviteInterstitial', t('inviteKids.title'), t('inviteKids.paragraph')),
    addFundsTutorial: page('AddFundsInterstitial', t('addFunds.title'), t('addFunds.paragraph')),
    reactSpendingsTutorial: page(
      'ReactInterstitial',
      t('reactSpendings.title'),
      t('reactSpendings.paragraph'),
    ),
    choresTutorial: page('TasksInterstitial', t('chores.title'), t('chores.paragraph')),
    zuntoSmartCardTutorial: page('SmartCardInterstitial', t('childWallet.title'), t('childWallet.paragraph')),
    trackYourSpendingTutorial: page(
      'TrackingInterstitial',
      t('trackYourSpending.title'),
      t('trackYourSpending.paragraph'),
    ),
    stayInTheLoopTutorial: page(
      'NotificationInterstitial',
      t('stayInTheLoop.title'),
      t('stayInTheLoop.paragraph'),
    ),
    payDayTutorial: page('PayDayInterstitial', t('payDay.title'), t('payDay.paragraph')),
    playAndLearnChildTutorial: page(
      'PlayInterstitial',
      t('playAndLearnChild.title'),
      t('playAndLearnChild.paragraph'),
    ),
    playAndLearnParentTutorial: page(
      'PlayInterstitial',
      t('playAndLearnChild.title'),
      t('playAndLearnParent.paragraph'),
    ),
  }
}
