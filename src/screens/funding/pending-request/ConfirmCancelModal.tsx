import {useEffect, useEffectEvent, useRef} from 'react'
import {RequestButton} from '@/components/RequestButton'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {DialogCard} from '@/overlays/modal-contents/DialogCard'
import {deleteInteracLoadRequest} from '@/store/interac/actions'
import {useServerAction} from '@/store/requests/useServerAction'
import {Italic} from '../emphasis'
import {ConfirmCancelResult, resultOfRefusal} from './ConfirmCancelResult'

interface ConfirmCancelModalProps {
  interacRequestId: string
  /** Told once; also when the modal was put away while the request was on its way. */
  onResolved: (result: ConfirmCancelResult) => void
}

export const ConfirmCancelModal = ({interacRequestId, onResolved}: ConfirmCancelModalProps) => {
  const cancellation = useServerAction(deleteInteracLoadRequest)
  const result = useRef<ConfirmCancelResult | undefined>(undefined)
  const isGone = useRef(false)

  const resolve = () => {
    if (result.current === undefined) return
    const ending = result.current
    result.current = undefined
    onResolved(ending)
  }
  const cancel = async () => {
    const outcome = await cancellation.run({requestId: interacRequestId})
    result.current = outcome.ok ? ConfirmCancelResult.SUCCEEDED : resultOfRefusal(outcome.error)
    if (isGone.current) resolve()
  }
  const resolveLate = useEffectEvent(resolve)
  useEffect(() => {
    isGone.current = false
    return () => {
      isGone.current = true
      resolveLate()
    }
  }, [])

  return (
    <DialogCard>
      <Text variant="h2" accessibilityRole="header" textAlign="center" mb={10}>
        Cancel Request
      </Text>
      <Text variant="body1-book" textAlign="center" mb={30}>
        Are you sure you want to cancel your pending <Italic>Interac </Italic>e-Transfer?
      </Text>
      <Box flexDirection="row" width="100%">
        <ZuntoButton
          flex={1}
          m={5}
          label="No"
          disabled={cancellation.status !== 'idle'}
          onPress={() => onResolved(ConfirmCancelResult.ABORTED)}
        />
        <RequestButton
          flex={1}
          m={5}
          label="Yes"
          request={cancellation}
          onPress={() => void cancel()}
          onDone={resolve}
          onRefused={resolve}
        />
      </Box>
    </DialogCard>
  )
}
