/*
 * Shows the last page of both physical paths and orders the new card. MailedCardOrder hands a
 * customer to the order callback, which builds the store action from it and from the replaced
 * card. Afterwards the confirmation takes the flow's place, so the caller's choice of confirmation
 * decides where the user ends up.
 */
import {useTranslation} from '@/core/hooks/useTranslation'
import {replace} from '@/routing/navigation'
import {requestNewPhysicalCard} from '@/store/physicalCards/actions'
import type {CardReplacement} from '@/store/physicalCards/types'
import {getRequestId} from '../getRequestId'
import {MailedCardOrder} from '../MailedCardOrder'
import {StepCard} from '../StepCard'

/**
 * Whatever isn't taken out by name in the component lands in the rest object and so in the
 * request. A prop added here must be destructured there unless it is meant to be sent.
 */
interface PhysicalCardOrderReviewProps {
  memberId: string
  /** The card that is replaced. */
  physicalCardId: string
  /**
   * Sent as it is, next to reissue: true; lockMissingCard sends reissue: false, as it only
   * reports.
   */
  replacementReason: CardReplacement
  /** Takes the flow's place once the card is ordered. */
  confirmation: 'PhysicalCardDamageConfirmation' | 'PhysicalCardLostOrStolenConfirmation'
}

/** Shows where the new card goes, and orders it. */
export const PhysicalCardOrderReview = ({
  memberId,
  confirmation,
  ...replacement
}: PhysicalCardOrderReviewProps) => {
  const {t} = useTranslation('components')
  return (
    <StepCard
      svg="OrderPhysicalCard"
      title={t('physicalCardOrderReview.title')}
      paragraphs={t('physicalCardOrderReview.main', {returnObjects: true})}
    >
      <MailedCardOrder
        title={t('physicalCardOrderReview.secondaryTitle')}
        label={t('physicalCardOrderReview.primaryCta')}
        order={(customer) =>
          requestNewPhysicalCard(memberId, {...replacement, reissue: true, customer}, getRequestId(memberId))
        }
        onDone={() => replace(confirmation)}
      />
    </StepCard>
  )
}
