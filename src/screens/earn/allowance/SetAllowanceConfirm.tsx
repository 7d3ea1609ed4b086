/*
 * Shows the chosen amount once more and saves it for the child. The button runs the server action,
 * and its outcome decides what follows: success replaces the flow with a closing screen, a refusal
 * opens a modal and leaves this page in place. Setting and editing share the page and the action.
 */
import {PageCard} from '@/components/PageCard'
import {RequestButton} from '@/components/RequestButton'
import {nickNameOrFirstName} from '@/core/format/names'
import {Text} from '@/design-system/components/Text'
import {reset} from '@/navigation/navigation'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {uhOhModal} from '@/overlays/modal-contents/uhOhModal'
import {setChildAllowance} from '@/store/earn/allowanceActions'
import {useServerAction} from '@/store/requests/useServerAction'
import {AllowanceSummary} from './AllowanceSummary'
import type {AllowanceStepProps} from './SetAllowance'

export const SetAllowanceConfirm = ({
  childMemberId,
  childData,
  isEditMode,
  formData: {amount},
}: AllowanceStepProps) => {
  const {openModal} = useModalSlot()
  // The button gets this same request that onPress runs, so it can follow the call it has started.
  const request = useServerAction(setChildAllowance)
  // Not shown on this page: it travels as a parameter to the screen that follows the saving.
  const headerTitle = isEditMode ? 'Edit Allowance' : 'Set Allowance'
  return (
    <PageCard>
      <Text variant="h2" accessibilityRole="header" textAlign="center" mb={30}>
        Set weekly allowance for {nickNameOrFirstName(childData)}
      </Text>
      <AllowanceSummary amount={amount} dateLabel="Starts on:" />
      {isEditMode ? (
        <Text variant="body1-book" textAlign="center" mb={10}>
          We will notify your child that their weekly allowance has been changed.
        </Text>
      ) : null}
      <RequestButton
        mt={10}
        label="Save"
        request={request}
        holdsFlow
        onPress={() => void request.run(childMemberId, amount)}
        // In place of the flow, so that no way back leads to a second saving.
        onDone={() =>
          reset({name: 'SetAllowanceAfterConfirm', params: {childMemberId, edit: isEditMode, headerTitle}})
        }
        onRefused={() => openModal(uhOhModal)}
      />
    </PageCard>
  )
}
