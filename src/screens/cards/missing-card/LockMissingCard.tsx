/*
 * Runs the report from a button and notes the locked card in the form data, where useMissingCardId
 * looks first on later pages.
 */
import {RequestButton} from '@/components/RequestButton'
import {reportMissingCard} from '@/store/physicalCards/actions'
import {useServerAction} from '@/store/requests/useServerAction'
import {getRequestId} from '../getRequestId'
import {StepCard} from '../StepCard'
import type {MissingCardStep} from './types'

interface LockMissingCardProps extends MissingCardStep {
  title: string
  paragraphs: readonly string[]
  cta: string
}

/** Reports the active physical card as lost or stolen, which locks it. */
export const LockMissingCard = ({
  memberId,
  addToFormData,
  goToNextPage,
  cta,
  ...card
}: LockMissingCardProps) => {
  // The button gets this same request object that lock runs, so both deal with one request.
  const request = useServerAction(reportMissingCard)

  const lock = async () => {
    const outcome = await request.run(memberId, getRequestId(memberId))
    // Only a successful report leaves an id. After a failure the form data stays as it was.
    if (outcome.ok) addToFormData({lockedCardId: outcome.value.physicalCardId})
  }

  return (
    <StepCard svg="PadlockLocked" title={card.title} paragraphs={card.paragraphs}>
      <RequestButton label={cta} request={request} onPress={() => void lock()} onDone={goToNextPage} />
    </StepCard>
  )
}
