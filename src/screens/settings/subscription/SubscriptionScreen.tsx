/*
 * Shows the member's subscription as one of three cards: free for life, paying or free trial.
 * `useSubscription` supplies the data and the state of its request; the state drives the loader
 * and the error modal, while the data picks the card. The cards share a text component whose link
 * opens the support chat, and the two with a price also share an offer banner.
 */
import {useEffect, useEffectEvent} from 'react'
import {ScrollView} from 'react-native'
import {Trans} from 'react-i18next'
import {useIntercom} from '@/store/members/useIntercom'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {Card} from '@/design-system/components/Card'
import {Svg} from '@/design-system/components/Svg'
import {Text, type TextProps} from '@/design-system/components/Text'
import {navigate} from '@/routing/navigation'
import {useReadingLoader} from '@/overlays/loader/useReadingLoader'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {LinkText} from '@/overlays/route-modal-contents/LinkText'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import type {Pricing, PricingType} from '@/store/subscription/types'
import {inCents} from './inCents'
import {useSubscription} from './useSubscription'

interface SupportTextProps extends Omit<TextProps, 'children'> {
  /**
   * Each name is a key under `settingsScreen` in the `subscription` texts, so a new one needs a
   * text there.
   */
  name: 'freeTrialInfo' | 'payingUserInfo' | 'tavoOffer' | 'grandfatheredFreeForLifeInfo' | 'freeForLifeInfo'
  values?: Record<string, string | undefined>
}

/** A text about the subscription, in which a link opens the support chat. */
const SupportText = ({name, values, ...text}: SupportTextProps) => {
  const {t} = useTranslation('subscription')
  const {displayMessenger} = useIntercom()
  // Has no children of its own: `Trans` puts it where the text has a `contact` tag and fills it
  // with the tag's words.
  const contact = (
    <LinkText
      variant="body1-book"
      textDecoration="underline"
      accessibilityLabel={t('settingsScreen.supportAccessibilityLabel')}
      onPress={() => void displayMessenger()}
    />
  )
  // The caller's props come after the defaults and so can replace them.
  return (
    <Text variant="body1-book" textAlign="center" {...text}>
      <Trans
        ns="subscription"
        i18nKey={`settingsScreen.${name}`}
        values={values}
        components={{contact, bold: <Text variant="body1-bold" />}}
      />
    </Text>
  )
}

type ChargedProps = Partial<Pick<Pricing, 'pricingType' | 'price'>>

/** For those whose child may have an account that makes Zunto free. */
const TavoOfferBanner = ({pricingType}: {pricingType?: PricingType}) => {
  const hasOffer = useFeatureFlag('TAVO_FREE_FOR_LIFE_OFFER_FEATURE')
  // Both must hold: the flag is on and the type is `OFI`. While the pricing is unknown the type is
  // undefined, and no banner shows.
  if (!hasOffer || pricingType !== 'OFI') return null
  return (
    <Box mt={40} alignItems="center">
      <Svg source="TavoOfferLogoIcon" />
      <SupportText mt={10} name="tavoOffer" />
    </Box>
  )
}

/**
 * A numeric price of 4.5 reads `4.50`; a string goes in as it stands.
 */
const PayingUserSubscriptionCard = ({pricingType, price}: ChargedProps) => (
  <Card alignItems="center">
    <SupportText
      name="payingUserInfo"
      values={{price: inCents(price), pricingType: pricingType === 'VQL' ? 'VQL' : 'Non-VQL'}}
    />
    <TavoOfferBanner pricingType={pricingType} />
  </Card>
)

const FreeTrialSubscriptionCard = ({pricingType, price}: ChargedProps) => (
  <Card alignItems="center">
    <SupportText name="freeTrialInfo" values={{price: inCents(price)}} />
    <TavoOfferBanner pricingType={pricingType} />
  </Card>
)

const FreeForLifeSubscriptionCard = ({pricingType}: {pricingType?: PricingType}) => (
  <Card alignItems="center">
    <Svg source="YellowStarIcon" width={80} height={80} />
    <SupportText
      mt={10}
      name={pricingType === 'GRANDFATHERED' ? 'grandfatheredFreeForLifeInfo' : 'freeForLifeInfo'}
    />
  </Card>
)

type Status = ReturnType<typeof useSubscription>

/** The loader while the subscription comes, and a word when it doesn't. */
const useProgress = ({loading, error}: Pick<Status, 'loading' | 'error'>) => {
  const {t} = useTranslation('common')
  const {openModal} = useModalSlot()

  useReadingLoader(loading)

  // An effect event sees the latest `t` and `openModal` without being a dependency, so a change of
  // either doesn't open the modal again.
  const explain = useEffectEvent(() =>
    openModal({
      name: 'Subscription Error Modal',
      component: (
        <ErrorModal
          {...defaultErrorContent.uhoh}
          button={{label: t('back'), onPress: () => navigate('SettingScreen')}}
        />
      ),
    }),
  )
  // Depends on `error` alone, so renders that leave it unchanged open nothing more.
  useEffect(() => {
    if (error) explain()
  }, [error])
}

/** How the member pays for Zunto, if at all. */
export const SubscriptionScreen = () => {
  // `progress` gathers what is left over, `loading` and `error` among it.
  const {subscriptionData, userIsFreeForLife, userIsPaying, ...progress} = useSubscription()
  useProgress(progress)
  // Only the first subscription counts here, and there is none while the list is empty.
  const pricing = subscriptionData[0]?.pricing

  // The order matters: free for life wins even if `userIsPaying` is true as well, and whoever is
  // neither gets the free trial card. It is called only once the list has an entry, so nobody is
  // shown a trial for want of data.
  const card = () => {
    if (userIsFreeForLife) return <FreeForLifeSubscriptionCard pricingType={pricing?.pricingType} />
    const Card = userIsPaying ? PayingUserSubscriptionCard : FreeTrialSubscriptionCard
    return <Card pricingType={pricing?.pricingType} price={pricing?.price} />
  }
  return (
    <ScrollView contentContainerStyle={{padding: 20}}>
      {subscriptionData.length > 0 ? card() : null}
    </ScrollView>
  )
}
