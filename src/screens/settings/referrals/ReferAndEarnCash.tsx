/*
 * Shows the referral code with the gift animation and the offer, and opens the modals that belong
 * to the screen. The data and its loading stage come from useReferrals; the stage drives the
 * loader and the error modal, and the route's variantType decides on the welcome modal. The link
 * leads on to the tier details.
 */
import {useEffect, useState, useEffectEvent} from 'react'
import {Animated, Easing} from 'react-native'
import {useIsFocused} from '@react-navigation/native'
import {useTranslation} from '@/core/hooks/useTranslation'
import {lottieAnimations} from '@/design-system/assets/lottieAnimations'
import {Box} from '@/design-system/components/Box'
import {goBack, navigate} from '@/routing/navigation'
import {useScreenParams} from '@/routing/screen'
import {Text} from '@/onboarding-kit/atoms/Text'
import {Link} from '@/design-system/components/Link'
import {useReadingLoader} from '@/overlays/loader/useReadingLoader'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {LottiePlayer} from '@/platform/lottie'
import {analyticsService} from '@/core/analytics/analyticsService'
import type {Loading} from '@/store/requests/useLoadOnOpen'
import {EarnReferralModal} from './EarnReferralModal'
import {ReferralCode} from './ReferralCode'
import {ReferralPage} from './ReferralPage'
import {hasReferredMost} from './tiers'
import {useReferrals} from './useReferrals'

const DURATION = 3000

/** Unwraps once, and waits while a modal hides it. */
const GiftAnimation = () => {
  const {isModalOpen} = useModalSlot()
  const [progress] = useState(() => new Animated.Value(0))

  useEffect(() => {
    // An open modal leaves the animation stopped, since the cleanup of the previous run has
    // already halted it.
    if (isModalOpen) return
    // The value stopped at becomes the new start, and with linear easing the speed stays the same:
    // from 0.25 the remaining 0.75 takes 2250 of the 3000 milliseconds.
    progress.stopAnimation((played) => {
      Animated.timing(progress, {
        toValue: 1,
        duration: (1 - played) * DURATION,
        easing: Easing.linear,
        useNativeDriver: false,
      }).start()
    })
    return () => progress.stopAnimation()
  }, [isModalOpen, progress])

  return (
    <LottiePlayer
      source={lottieAnimations.gift}
      progress={progress}
      style={{width: 200, height: 200, marginBottom: 30, alignSelf: 'center'}}
    />
  )
}

/**
 * The button stands after the spread, so it wins over one in the default content and leads back
 * from the screen.
 */
const unavailable = {
  name: 'Unable to find promo code for user',
  component: <ErrorModal {...defaultErrorContent.uhoh} button={{label: 'Back to Home', onPress: goBack}} />,
}

/** The loader while the status comes, a word when it doesn't, and what a friend's code still asks for. */
const useReferralModals = (stage: Loading['stage'], variantType?: string) => {
  const {openModal} = useModalSlot()
  const isFocused = useIsFocused()
  // Both stages count as one failure, so going from one to the other doesn't open the modal a
  // second time.
  const hasFailed = stage === 'failing' || stage === 'late'

  // The loader is tied to focus as well, so it doesn't cover another screen while this one still
  // waits underneath.
  useReadingLoader(stage === 'waiting' && isFocused)

  // An effect event reads the focus of the moment without making it a dependency. Coming back to
  // the screen therefore doesn't open the modal again for the same failure.
  const explain = useEffectEvent(() => {
    if (isFocused) openModal(unavailable)
  })
  useEffect(() => {
    if (hasFailed) explain()
  }, [hasFailed])

  // Below the other: of two modals that open with the screen, this is the one that shows.
  const welcome = useEffectEvent(() => {
    if (variantType === 'secondary') {
      openModal({name: 'Earn Referral Modal', component: <EarnReferralModal />})
    }
  })
  // Runs once per mount. React runs the effects of a component in the order they are declared, so
  // moving this above the failure effect would change which modal is opened last.
  useEffect(() => welcome(), [])
}

const seeDetails = () => {
  navigate('ReferAFriendSeeDetails')
  analyticsService.trackAttribution('RAF_see_tier_details_clicked')
}

/** The parent's code for friends, and what it earns both. */
export const ReferAndEarnCash = () => {
  const {t} = useTranslation('referAFriend')
  const {variantType} = useScreenParams('ReferAndEarnCash')
  const {referralsData, stage} = useReferrals()
  useReferralModals(stage, variantType)
  // The result is the end of a translation key, so both names need a text under referAndEarnCash.
  const offer = hasReferredMost(referralsData.totalNumberReferred) ? 'maximumReferred' : 'main'

  return (
    <ReferralPage>
      <GiftAnimation />
      <Box p={20}>
        <Text weight="900" fontSize={24} textTransform="uppercase" accessibilityRole="header">
          {t('referAndEarnCash.title')}
        </Text>
        <Text weight="700" fontSize={18} pb={20}>
          {t('referAndEarnCash.subtitle')}
        </Text>
        <Text pb={40}>
          {`${t(`referAndEarnCash.${offer}`)} `}
          <Link fontFamily="bold" onPress={seeDetails}>
            {t('referAndEarnCash.link')}
          </Link>
        </Text>
        <ReferralCode code={referralsData.referralCode} />
      </Box>
    </ReferralPage>
  )
}
