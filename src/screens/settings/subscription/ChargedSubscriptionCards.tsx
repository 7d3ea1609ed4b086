/*
 * Cards for a paying member and for one on a free trial. Both write the price into their text
 * through `inCents` and end with the same banner, which decides for itself whether it shows. Price
 * and type may be missing.
 */
import {Box} from '@/design-system/components/Box'
import {Card} from '@/design-system/components/Card'
import {Svg} from '@/design-system/components/Svg'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import type {Pricing, PricingType} from '@/store/subscription/types'
import {inCents} from './inCents'
import {SupportText} from './SupportText'

type ChargedProps = Partial<Pick<Pricing, 'pricingType' | 'price'>>

/** For those whose child may have an account that makes Zunto free. */
const TavoOfferBanner = ({pricingType}: {pricingType?: PricingType}) => {
  // Read before the early return, since a hook has to run on every render.
  const hasOffer = useFeatureFlag('TAVO_FREE_FOR_LIFE_OFFER_FEATURE')
  if (!hasOffer || pricingType !== 'OFI') return null
  return (
    <Box mt={40} alignItems="center">
      <Svg source="TavoOfferLogoIcon" />
      <SupportText mt={10} name="tavoOffer" />
    </Box>
  )
}

/**
 * Any type but `VQL`, a missing one too, reads as `Non-VQL`.
 */
export const PayingUserSubscriptionCard = ({pricingType, price}: ChargedProps) => (
  <Card alignItems="center">
    <SupportText
      name="payingUserInfo"
      values={{price: inCents(price), pricingType: pricingType === 'VQL' ? 'VQL' : 'Non-VQL'}}
    />
    <TavoOfferBanner pricingType={pricingType} />
  </Card>
)

export const FreeTrialSubscriptionCard = ({pricingType, price}: ChargedProps) => (
  <Card alignItems="center">
    <SupportText name="freeTrialInfo" values={{price: inCents(price)}} />
    <TavoOfferBanner pricingType={pricingType} />
  </Card>
)
