/*
 * Chooses and draws the one announcement a member sees. `AnnouncementCard` compares the account's
 * age with a launch date from the feature flags and shows either the news about physical cards or
 * the offer card, which may itself turn out to be nothing. Both share `GradientAnnouncementCard`
 * for their looks and their close button. Closing writes false to storage, and since the same
 * stored values decide what is shown, that is what makes a card go away and stay away.
 */
import {Platform, StyleSheet} from 'react-native'
import {Trans} from 'react-i18next'
import {moment} from '@/core/format/dates'
import {useIntercom} from '@/store/members/useIntercom'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {Button} from '@/design-system/components/Button'
import {Card, type CardProps} from '@/design-system/components/Card'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {TouchableBox} from '@/design-system/components/TouchableBox'
import {theme} from '@/design-system/theme/theme'
import {LinkText} from '@/overlays/route-modal-contents/LinkText'
import {Gradient} from '@/platform/gradient'
import {layoutAnimation} from '@/platform/layoutAnimation'
import {useFeatureFlag, useFeatureFlagValue} from '@/store/appConfig/useFeatureFlag'
import {useAppSelector} from '@/store/hooks'
import {currentUserState} from '@/store/members/selectors'
import {useStorage} from '@/store/storage/useStorage'
import {useSubscription} from '../subscription/useSubscription'

/**
 * Both buttons are optional: the label decides whether the lower one is drawn, and
 * `closeButtonAction` whether the cross is. The remaining props go to the `Card` after its
 * defaults, so a caller can override the padding.
 */
interface GradientAnnouncementCardProps extends CardProps {
  ctaButtonLabel?: string
  /**
   * Has no effect without `ctaButtonLabel`, as no button is drawn then.
   */
  ctaButtonOnPress?: () => void
  closeButtonAction?: () => void
}

/** News at the top of the home screen. */
const GradientAnnouncementCard = ({
  children,
  ctaButtonLabel,
  ctaButtonOnPress,
  closeButtonAction,
  ...card
}: GradientAnnouncementCardProps) => (
  <Card p={0} overflow="hidden" {...card}>
    <Gradient
      colors={[theme.colors.zuntoGreen, theme.colors.zuntoBlue]}
      start={{x: 0, y: 0}}
      end={{x: 0.3, y: 1}}
      style={StyleSheet.absoluteFill}
    />
    <Box p={30}>
      {children}
      {ctaButtonLabel ? (
        <Button mt={20} backgroundColor="black" onPress={ctaButtonOnPress}>
          {ctaButtonLabel}
        </Button>
      ) : null}
    </Box>
    {closeButtonAction ? (
      <TouchableBox
        position="absolute"
        top={0}
        right={0}
        accessibilityLabel="Tap to dismiss message"
        // A browser knows no buttons of pictures.
        accessibilityRole={Platform.OS === 'web' ? 'button' : 'imagebutton'}
        onPress={() => {
          // Has to come before the action: it prepares the next change of layout, which is the
          // card's disappearance once the action has changed the stored value.
          layoutAnimation.animateNext()
          closeButtonAction()
        }}
      >
        <Svg source="xIconLarge" width={48} height={48} />
      </TouchableBox>
    ) : null}
  </Card>
)

/**
 * The offer of a free subscription. The button and the underlined words in the text both open the
 * support chat; neither of them closes the card.
 */
const FreeZuntoForLifeCard = () => {
  const {t} = useTranslation('subscription')
  const {displayMessenger} = useIntercom()
  const {storage, setValue, StorageType} = useStorage()
  const {userIsFreeForLife} = useSubscription()
  const hasSubscriptions = useFeatureFlag('SUBSCRIPTIONS_FEATURE')
  const hasOffer = useFeatureFlag('TAVO_FREE_FOR_LIFE_OFFER_FEATURE')
  // Any one of these is enough to hide the offer: the member already has it, one of the two flags
  // is off, or the card has been dismissed. The return stands below the hooks because React needs
  // them to run in the same order on every render.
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

/**
 * Checks no conditions itself; `AnnouncementCard` must have decided that it is due. Closing it
 * makes that decision come out false, so the offer card may take its place at once.
 */
const PrintCardIsHereCard = () => {
  const {t} = useTranslation('physicalCard')
  const {setValue, StorageType} = useStorage()
  return (
    <GradientAnnouncementCard
      mb={20}
      closeButtonAction={() => setValue({key: StorageType.SHOW_PRINT_CARD_IS_HERE_CARD, value: false})}
    >
      <Text variant="h2" accessibilityRole="header" textAlign="center" mx={20}>
        {t('isHereCard.title')}
      </Text>
      <Text variant="body1-book" textAlign="center" mt={10}>
        <Trans
          ns="physicalCard"
          i18nKey="isHereCard.mainCopy"
          components={{bold: <Text variant="body1-bold" />}}
        />
      </Text>
    </GradientAnnouncementCard>
  )
}

/**
 * Whether the account was made before the launch. An account made one day earlier gives true; one
 * made at the very same moment gives false, since `isAfter` is strict. Without `createdAt` moment
 * takes the current time, so only a launch still to come would count.
 */
const isBefore = (createdAt: string | undefined, launchDate: unknown) => {
  // A flag's value can be of any type, so only a string is parsed, and only as ISO 8601. Any other
  // notation gives an invalid date, and the result is false.
  const launch = moment(typeof launchDate === 'string' ? launchDate : undefined, moment.ISO_8601)
  return typeof launchDate === 'string' && launch.isValid() && launch.isAfter(moment(createdAt))
}

/** At most one piece of news: that physical cards are here, or else the offer. */
export const AnnouncementCard = () => {
  const launchDate = useFeatureFlagValue('PHYSICAL_CARD_LAUNCH_DATE')
  const hasPhysicalCards = useFeatureFlag('PHYSICAL_CARD_FEATURE')
  // Undefined as long as there is no current user.
  const createdAt = useAppSelector((state) => currentUserState(state)?.createdAt)
  const {storage} = useStorage()
  // Needs all three: the feature is on, the card has not been dismissed, and the account is older
  // than the launch. Somebody who joined after the launch gets the offer card instead.
  const isNews = hasPhysicalCards && storage.showPrintCardIsHereCard && isBefore(createdAt, launchDate)
  // The offer is considered only when there is no news about cards, so the two never stand
  // together.
  return isNews ? <PrintCardIsHereCard /> : <FreeZuntoForLifeCard />
}
