/*
 * Asks for consent to marketing messages, with a link to the website inside the translated
 * sentence. Both actions come from useMarketingPreference, which the older sign-up uses too.
 */
import {useTranslation} from '@/core/hooks/useTranslation'
import {RichText} from '@/core/texts/RichText'
import {Box} from '@/design-system/components/Box'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {Button} from '@/onboarding-kit/molecules/Button'
import type {SignUpStepProps} from '../sign-up/types'
import {useMarketingPreference} from '../sign-up/useMarketingPreference'
import {PageTitle} from './PageTitle'

export const MarketingPreferenceCard = (page: SignUpStepProps) => {
  const {t} = useTranslation('createParentAccount')
  // The whole page goes to the hook, because the card itself neither adds to the sign-up data nor
  // turns the page.
  const {allow, openWebsite} = useMarketingPreference(page)
  return (
    <Box p={20}>
      <Svg source="KeepMeInLoop" width={160} height={160} mb={20} />
      <PageTitle>{t('marketingPreferences.title')}</PageTitle>
      <Text variant="body1-book" mb={30}>
        <RichText
          i18nKey="createParentAccount:marketingPreferences.message"
          components={{Link: <Text fontFamily="bold" accessibilityRole="link" onPress={openWebsite} />}}
        />
      </Text>
      <Button onPress={allow}>{t('marketingPreferences.buttonText')}</Button>
    </Box>
  )
}
