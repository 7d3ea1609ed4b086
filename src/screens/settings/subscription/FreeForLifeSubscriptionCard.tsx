/*
 * A star above a text for members who are free for life: `GRANDFATHERED` has its own wording, any
 * other type or none gets the general one.
 */
import {Card} from '@/design-system/components/Card'
import {Svg} from '@/design-system/components/Svg'
import type {PricingType} from '@/store/subscription/types'
import {SupportText} from './SupportText'

export const FreeForLifeSubscriptionCard = ({pricingType}: {pricingType?: PricingType}) => (
  <Card alignItems="center">
    <Svg source="YellowStarIcon" width={80} height={80} />
    <SupportText
      mt={10}
      name={pricingType === 'GRANDFATHERED' ? 'grandfatheredFreeForLifeInfo' : 'freeForLifeInfo'}
    />
  </Card>
)
