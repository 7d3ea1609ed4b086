import {RequestButton} from '@/components/RequestButton'
import {useServerAction} from '@/store/requests/useServerAction'
import {StepCard} from '../StepCard'
import {lockMissingCard} from './lockMissingCard'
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
  const request = useServerAction(lockMissingCard)

  const lock = async () => {
    const outcome = await request.run(memberId)
    if (outcome.ok && outcome.value) addToFormData({lockedCardId: outcome.value})
  }

  return (
    <StepCard svg="PadlockLocked" title={card.title} paragraphs={card.paragraphs}>
      <RequestButton
        label={cta}
        request={request}
        onPress={() => void lock()}
        onDone={goToNextPage}
        holdsFlow
      />
    </StepCard>
  )
}
