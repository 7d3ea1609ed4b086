/*
 * Lets members change their mailing address and leaves the screen once the request has ended. The
 * form starts from the address in the store, its submit passes through confirmedAddress to the
 * server action, and SubmitButton follows that request to call one of two endings. An exit guard
 * watches the same form for a change that would be lost.
 */
import {object} from 'yup'
import {AddressForm} from '@/components/address-form/AddressForm'
import {SubmitButton} from '@/components/SubmitButton'
import {normalisePostalCode, AddressValidation} from '@/components/validations/AddressValidation'
import {Form, useForm} from '@/core/form/Form'
import {formatDate} from '@/core/format/dates'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Card} from '@/design-system/components/Card'
import {useCloseScreen, useScreenParams} from '@/routing/screen'
import {MailingAddressConfirmedModal} from '@/overlays/route-modal-contents/MailingAddressConfirmedModal'
import {useModal} from '@/overlays/route-modal/useModal'
import {KeyboardAwareScroll} from '@/platform/keyboardAwareScroll'
import {updateAddress} from '@/store/addresses/actions'
import {selectCurrentUsersMailingAddress} from '@/store/addresses/selectors'
import type {Address} from '@/store/addresses/types'
import {useAppSelector} from '@/store/hooks'
import {useServerAction} from '@/store/requests/useServerAction'
import {useExitGuard} from './useExitGuard'

/** What the back end takes as the new mailing address; it dates the record itself. */
const confirmedAddress = ({
  confirmedAt: _confirmedAt,
  updatedAt: _updatedAt,
  createdAt: _createdAt,
  active: _active,
  fromVQL: _fromVQL,
  ...address
}: Partial<Address>): Partial<Address> => ({
  ...address,
  postalCode: normalisePostalCode(address.postalCode ?? ''),
  mailing: true,
  confirmedAt: formatDate(new Date(), 'ddd MMM DD YYYY'),
})

export const MailingAddressEditScreen = () => {
  const {t} = useTranslation('common')
  const {teach} = useScreenParams('MailingAddressEdit')
  const {openModal} = useModal({name: 'MailingAddressEditModal'})
  const present = useAppSelector(selectCurrentUsersMailingAddress)
  const request = useServerAction(updateAddress)
  // Without a stored address the form starts from an empty object.
  const form = useForm<{mailingAddress: Partial<Address>}>({
    initialValues: {mailingAddress: present ?? {}},
    schema: object({mailingAddress: AddressValidation()}),
    validateOnMount: true,
    // The old dates and flags are dropped before the new values go on, so mailing is true and
    // confirmedAt is today whatever the form held. A postal code that is undefined is normalised
    // as an empty string.
    onSubmit: ({mailingAddress}) => request.run(confirmedAddress(mailingAddress)),
  })
  const close = useCloseScreen()
  // The guard needs a change that is valid, so a half-filled address can be left without a
  // question.
  useExitGuard(form)

  const leaveSaved = () => {
    // Closing comes before opening, so the modal is opened after the screen was told to go; the
    // test holds this order.
    close()
    if (teach) openModal({component: <MailingAddressConfirmedModal />})
  }

  return (
    <Form form={form}>
      <KeyboardAwareScroll contentContainerStyle={{padding: 20}} keyboardShouldPersistTaps="handled">
        <Card gap={10} pt={10}>
          <AddressForm addressType={form.name('mailingAddress')} defaultAddress={present} />
          <SubmitButton
            label={t('save')}
            needsChange
            request={request}
            onDone={leaveSaved}
            onRefused={close}
          />
        </Card>
      </KeyboardAwareScroll>
    </Form>
  )
}
