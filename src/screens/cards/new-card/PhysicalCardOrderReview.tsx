import {RequestButton} from '@/components/RequestButton'
import {useChangeOnce} from '@/components/useChangeOnce'
import {useTranslation} from '@/core/hooks/useTranslation'
import {replace} from '@/routing/navigation'
import {selectUpdateAddressLoading} from '@/store/addresses/selectors'
import {useAppSelector} from '@/store/hooks'
import {requestNewPhysicalCard} from '@/store/physicalCards/actions'
import type {CardReplacement} from '@/store/physicalCards/types'
import {cardOrder} from '../cardOrder'
import {EditMailingAddressButton} from '../EditMailingAddressButton'
import {getRequestId} from '../getRequestId'
import {MailingAddressReview} from '../MailingAddressReview'
import {StepCard} from '../StepCard'

interface PhysicalCardOrderReviewProps {
  memberId: string
  /** The card that is replaced. */
  physicalCardId: string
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
  const isAddressChanging = useAppSelector(selectUpdateAddressLoading)
  const request = useChangeOnce(
    (mayRepeat) =>
      requestNewPhysicalCard(memberId, {...replacement, reissue: true, mayRepeat}, getRequestId(memberId)),
    cardOrder,
  )
  return (
    <StepCard
      svg="OrderPhysicalCard"
      title={t('physicalCardOrderReview.title')}
      paragraphs={t('physicalCardOrderReview.main', {returnObjects: true})}
    >
      <MailingAddressReview title={t('physicalCardOrderReview.secondaryTitle')} />
      <RequestButton
        label={t('physicalCardOrderReview.primaryCta')}
        request={request}
        // The card would go to the address before.
        disabled={isAddressChanging}
        onPress={() => void request.run()}
        onDone={() => replace(confirmation)}
        onRefused={request.explain}
      />
      <EditMailingAddressButton />
    </StepCard>
  )
}
