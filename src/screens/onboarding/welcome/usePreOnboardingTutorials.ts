/*
 * Supplies the tutorial's three pages in the order they are listed, each with a picture's name and
 * its translated title and paragraph.
 */
import {useTranslation} from '@/core/hooks/useTranslation'

/** The pages that tell a newcomer what Zunto is for. */
export const usePreOnboardingTutorials = () => {
  const {t} = useTranslation('preOnboarding')
  // The const assertion keeps the image names literal, so they can be checked against known
  // picture names.
  const preOnboardingTutorials = [
    {
      image: 'WelcomeCarousel',
      title: t('welcomeToZuntoTab.title'),
      paragraph: t('welcomeToZuntoTab.paragraph'),
    },
    {
      image: 'TeachYourKidsCarousel',
      title: t('teachYourKidsTab.title'),
      paragraph: t('teachYourKidsTab.paragraph'),
    },
    {
      image: 'ParentControlsCarousel',
      title: t('parentalControlTab.title'),
      paragraph: t('parentalControlTab.paragraph'),
    },
  ] as const
  return {preOnboardingTutorials}
}
