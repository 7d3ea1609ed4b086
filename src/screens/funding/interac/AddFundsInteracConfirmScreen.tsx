/*
 * Shows whom a money request goes to and for how much, and sends it when confirmed. The payload
 * arrives complete in the route params, from the request form or from a saved template, and is not
 * changed here. Sending runs the order from useOrder and keeps the returned request id in state,
 * which the success screen then receives in place of this one.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'
import {moneyOrdered} from '@/components/orders/orderWords'
import {useOrder} from '@/components/orders/useOrder'
import {RequestButton} from '@/components/RequestButton'
import {Card} from '@/design-system/components/Card'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {goBack, replace, resetToTabs} from '@/routing/navigation'
import {useScreenParams} from '@/routing/screen'
import {useIsHeld} from '@/routing/StayingScreen'
import {useErrorModal} from '@/overlays/modal-contents/useErrorModal'
import {KeyboardAwareScroll} from '@/platform/keyboardAwareScroll'
import {createInteracLoadRequest} from '@/store/interac/actions'
import type {Customer} from '@/store/orders/changeOnce'
import {createInteracLoadRequestErrorModalParams} from './requestErrors'
import {RequestSummary} from './RequestSummary'

/** The last look at a money request before it is sent. */
export const AddFundsInteracConfirmScreen = () => {
  const {createInteracLoadRequestPayload: payload, fromTemplate} = useScreenParams('AddFundsInteracConfirm')
  const isHeld = useIsHeld()
  // Undefined until an order succeeds. onDone checks it, because the success screen can't find its
  // request without an id.
  const [requestId, setRequestId] = useState<string>()
  const openError = useErrorModal()
  // useOrder supplies the customer when it runs the order, and this closure adds the payload.
  const ask = (customer: Customer) => createInteracLoadRequest(payload, customer)
  const request = useOrder(ask, {
    ordered: moneyOrdered('request', payload.amount),
    // The error decides what the modal says, with resetToTabs as its way out, while failure is
    // passed through untouched.
    tell: (error, failure) =>
      openError(createInteracLoadRequestErrorModalParams(error, resetToTabs), failure),
    onBack: goBack,
  })

  const send = async () => {
    const outcome = await request.run()
    // A refused order leaves the id unset, so there is nothing to move on with.
    if (outcome.ok) setRequestId(outcome.value.requestId)
  }

  return (
    <KeyboardAwareScroll contentContainerStyle={styles.content}>
      <Card>
        <Text variant="h2" accessibilityRole="header" textAlign="center">
          Confirm Transaction
        </Text>
        <RequestSummary recipientId={payload.recipientId} amount={payload.amount} />
        <RequestButton
          mt={30}
          label="Request Now"
          request={request}
          onPress={() => void send()}
          // In its place: nothing leads back to the button that has sent the request.
          onDone={() => requestId && replace('AddFundsInteracSuccess', {requestId})}
          onRefused={request.explain}
        />
        {fromTemplate ? null : (
          <ZuntoButton mt={10} theme="secondary" label="Edit" disabled={isHeld} onPress={goBack} />
        )}
      </Card>
    </KeyboardAwareScroll>
  )
}

const styles = StyleSheet.create({content: {padding: 20}})
