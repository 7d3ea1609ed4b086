/*
 * Reports where a sent money request went and lets the parent cancel it. The request is found by
 * the id in the route params, and the recipient and contact through the request. Cancelling takes
 * two steps: the button opens a confirmation modal, and only the modal's onSuccess runs the delete
 * action. The button follows that same action, then either replaces this page with the cancelled
 * screen or explains the refusal.
 */
import {StyleSheet} from 'react-native'
import {RequestButton} from '@/components/RequestButton'
import {formatAmountToCurrency} from '@/core/format/money'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Card} from '@/design-system/components/Card'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {Bold} from '@/design-system/theme/typography'
import {navigate, replace} from '@/routing/navigation'
import {useScreenParams} from '@/routing/screen'
import {useIsHeld} from '@/routing/StayingScreen'
import {ConfirmationModal} from '@/overlays/modal-contents/ConfirmationModal'
import {useErrorModal} from '@/overlays/modal-contents/useErrorModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {KeyboardAwareScroll} from '@/platform/keyboardAwareScroll'
import {useAppSelector} from '@/store/hooks'
import {deleteInteracLoadRequest} from '@/store/interac/actions'
import {selectInteracRecipientById, selectInteractRecipientContactInfo} from '@/store/interac/selectors'
import {useServerAction} from '@/store/requests/useServerAction'
import {cancelErrors} from '../pending-request/cancelErrors'
import {resultOfFailure} from '../pending-request/ConfirmCancelResult'
import {useShownRequest} from './useShownRequest'

/** Tells where a money request went, and takes it back if that was a mistake. */
export const AddFundsInteracSuccessScreen = () => {
  const {t} = useTranslation('interacAddFunds')
  const {requestId} = useScreenParams('AddFundsInteracSuccess')
  // Can be undefined, so the lookups and texts below read it with optional chaining.
  const request = useShownRequest(requestId)
  const recipient = useAppSelector((state) => selectInteracRecipientById(state, request?.recipientId))
  const contact = useAppSelector((state) => selectInteractRecipientContactInfo(state, request?.recipientId))
  // Shared by the modal, which starts it, and the cancel button, which reacts to how it ends.
  // Separate actions would leave the button unaware of the result.
  const cancellation = useServerAction(deleteInteracLoadRequest)
  const isHeld = useIsHeld()
  const {openModal} = useModalSlot()
  const openError = useErrorModal()
  // The translated sentence comes as four pieces, set around three bold values: the amount, the
  // contact and the number of days. Every translation has to keep four pieces in that order, or
  // the values land in the wrong places.
  const [amountFollows, contactFollows, daysFollow, end] = t('success.description', {returnObjects: true})

  // The failure is first reduced to a result, which picks the wording. A result without an entry
  // in cancelErrors opens no modal.
  const explain = (error: unknown) => {
    const reason = cancelErrors[resultOfFailure(error)]
    // The page leads home itself, and still offers to cancel.
    if (reason) openError({...reason, button: {label: 'Close'}})
  }
  // Deletes nothing by itself. The modal names the recipient and contact, so the parent can see
  // whose request is about to be withdrawn.
  const askToCancel = () =>
    openModal({
      name: 'Cancel Request',
      component: (
        <ConfirmationModal
          title="Cancel Request"
          body={
            <>
              If you cancel your request{' '}
              <Bold>
                {recipient?.name} ({contact})
              </Bold>{' '}
              will not be able to send you money. Are you sure you want to cancel?
            </>
          }
          onSuccess={() => void cancellation.run({requestId})}
        />
      ),
    })

  return (
    <KeyboardAwareScroll contentContainerStyle={styles.content}>
      <Card alignItems="center">
        <Svg source="addFundsSuccess" />
        <Text variant="h2" accessibilityRole="header" textAlign="center" mt={30} mb={20}>
          {t('success.title')}
        </Text>
        <Text variant="body1-book" textAlign="center" mb={40}>
          {amountFollows}
          <Bold>{formatAmountToCurrency(request?.requestAmount)}</Bold>
          {contactFollows}
          <Bold>{contact}</Bold>
          {daysFollow}
          <Bold>30</Bold>
          {end}
        </Text>
        <ZuntoButton
          label={t('success.backToHome')}
          disabled={isHeld}
          onPress={() => navigate('AppTabNavigator')}
        />
        <RequestButton
          mt={10}
          theme="secondary"
          label={t('success.cancelRequest')}
          request={cancellation}
          onPress={askToCancel}
          onDone={() =>
            replace('AddFundsInteracCancel', {interacLoadRequest: request, interacRecipient: recipient})
          }
          onRefused={explain}
        />
      </Card>
    </KeyboardAwareScroll>
  )
}

const styles = StyleSheet.create({content: {padding: 20}})
