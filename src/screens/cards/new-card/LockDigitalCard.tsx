/*
 * Requests a new digital card in place of the current one. This is the last page of its path, so
 * it ends in a confirmation screen instead of calling goToNextPage.
 */
import {RequestButton} from '@/components/RequestButton'
import {useTranslation} from '@/core/hooks/useTranslation'
import {replace} from '@/navigation/navigation'
import {requestNewDigitalCard} from '@/store/cards/actions'
import {useAppSelector} from '@/store/hooks'
import {getMemberById} from '@/store/members/selectors'
import {useServerAction} from '@/store/requests/useServerAction'
import {StepCard} from '../StepCard'
import type {NewCardStep} from './types'

/** The digital card ends and a new one takes its place. */
export const LockDigitalCard = ({memberId}: NewCardStep) => {
  const {t} = useTranslation('physicalCard')
  const request = useServerAction(requestNewDigitalCard)
  // A member without a card, or one not in the store, gives an empty id, and the request is still
  // sent with it.
  const currentCardId = useAppSelector((state) => getMemberById(state, memberId)?.card) ?? ''
  // The request id depends on the member alone: 'noah' gives 'noah-digital-card-request', however
  // often it is run.
  const issue = () => request.run({memberId, currentCardId}, `${memberId}-digital-card-request`)
  return (
    <StepCard
      svg="PadlockLocked"
      title={t('lockCardScreen.title')}
      paragraphs={t('lockCardScreen.main', {returnObjects: true})}
    >
      <RequestButton
        label={t('lockCardScreen.cta')}
        request={request}
        onPress={() => void issue()}
        onDone={() => replace('DigitalCardReplaceConfirmation')}
        holdsFlow
      />
    </StepCard>
  )
}
