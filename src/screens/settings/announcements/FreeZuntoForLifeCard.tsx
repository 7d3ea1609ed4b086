/*
 * Offers free-for-life membership in a gradient card that leads the member to support. The button
 * and the underlined link within the text both call displayMessenger, so redeeming happens in the
 * chat and not here. Closing the card stores false for the offer, and the guard above the markup
 * decides on each render whether there is a card at all.
 */
import {useTranslation} from '@/core/hooks/useTranslation'
import {useIntercom} from '@/core/hooks/useIntercom'
import {Text} from '@/design-system/components/Text'
import {LinkText} from '@/overlays/route-modal-contents/LinkText'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {useStorage} from '@/store/storage/useStorage'
import {useSubscription} from '../subscription/useSubscription'
import {GradientAnnouncementCard} from './GradientAnnouncementCard'

export const FreeZuntoForLifeCard = () => {
  const {t} = useTranslation('subscription')
  const {displayMessenger} = useIntercom()
  const {storage, setValue, StorageType} = useStorage()
  const {userIsFreeForLife} = useSubscription()
  const hasSubscriptions = useFeatureFlag('SUBSCRIPTIONS_FEATURE')
  const hasOffer = useFeatureFlag('TAVO_FREE_FOR_LIFE_OFFER_FEATURE')
  // One failing condition is enough for null: with both features on, a member who is already free
  // for life still sees nothing. A missing stored value hides the offer too. The guard stands
  // below the hooks because React needs them called in the same order on every render.
  if (userIsFreeForLife || !hasSubscriptions || !hasOffer || !storage.showFreeForLifeOffer) return null
  return (
    <GradientAnnouncementCard
      mb={20}
      ctaButtonLabel={t('freeForLifeOfferCard.buttonLabel')}
      ctaButtonOnPress={displayMessenger}
      closeButtonAction={() => setValue({key: StorageType.SHOW_FREE_FOR_LIFE_OFFER, value: false})}
    >
      <Text variant="h2" accessibilityRole="header" textAlign="center" mx={20}>
        {t('freeForLifeOfferCard.title')}
      </Text>
      <Text variant="body1-book" textAlign="center" mt={10}>
        {t('freeForLifeOfferCard.body1')}
        <LinkText
          variant="body1-book"
          textDecoration="underline"
          accessibilityLabel="Open support chat to redeem offer"
          onPress={displayMessenger}
        >
          {t('freeForLifeOfferCard.contactUs')}
        </LinkText>
        {t('freeForLifeOfferCard.body2')}
      </Text>
    </GradientAnnouncementCard>
  )
}
