/*
 * Asks a parent to allow marketing messages, with a link to the website in the middle of the
 * sentence. The button and the link both get their handlers from useMarketingPreference.
 */
import {PageCard} from '@/components/PageCard'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import type {SignUpStepProps} from '../sign-up/types'
import {useMarketingPreference} from '../sign-up/useMarketingPreference'

export const MarketingPreferenceCard = (page: SignUpStepProps) => {
  // The hook needs the whole page, since the card calls neither addToFormData nor goToNextPage
  // itself.
  const {allow, openWebsite} = useMarketingPreference(page)
  return (
    <PageCard alignItems="center">
      <Image source="giftIconNew" width={100} height={100} />
      <Text variant="h2" textAlign="center" my={20} accessibilityRole="header">
        Keep me in the loop!
      </Text>
      <Text variant="body1-book" textAlign="center" mb={30}>
        {"We'll send you exclusive offers and other marketing messages from "}
        <Text variant="body1-bold" textDecoration="underline" accessibilityRole="link" onPress={openWebsite}>
          Zunto
        </Text>
        . If you need a break, you can unsubscribe at anytime.
      </Text>
      <ZuntoButton label="Allow" width="100%" onPress={allow} />
    </PageCard>
  )
}
