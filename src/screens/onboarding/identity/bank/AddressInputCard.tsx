import {AddressForm} from '@/components/address-form/AddressForm'
import {ZuntoCheckbox} from '@/components/fields/ZuntoCheckbox'
import {SubmitButton} from '@/components/SubmitButton'
import {
  normalisePostalCode,
  PrimaryAndMailingAddressValidation,
} from '@/components/validations/AddressValidation'
import {formatDate} from '@/core/format/dates'
import {Form, useForm, useFormState} from '@/core/form/Form'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Divider} from '@/design-system/components/Divider'
import {Text} from '@/design-system/components/Text'
import type {Address} from '@/store/addresses/types'
import {Question} from '../questions/Question'
import type {BankStepProps} from './types'

/** The address that serves for mail is the one that is dated. */
const confirm = (address: Partial<Address>, isForMail: boolean): Partial<Address> => ({
  ...address,
  ...(address.postalCode && {postalCode: normalisePostalCode(address.postalCode)}),
  ...(isForMail && {confirmedAt: formatDate(new Date(), 'ddd MMM DD YYYY')}),
})

export const AddressInputCard = ({userKYCData, addToFormData, goToNextPage}: BankStepProps) => {
  const {t} = useTranslation(['mitekIDVerification', 'common'])
  const {address = {}, mailingAddress = {}} = userKYCData
  const form = useForm({
    initialValues: {
      address,
      mailingAddress,
      mailingAddressSelected: !!mailingAddress.addressId && mailingAddress.addressId !== address.addressId,
    },
    schema: PrimaryAndMailingAddressValidation(),
    validateOnMount: true,
    onSubmit: ({mailingAddressSelected, ...addresses}) => {
      addToFormData({
        address: confirm(addresses.address, !mailingAddressSelected),
        mailingAddress: confirm(addresses.mailingAddress, mailingAddressSelected),
      })
      goToNextPage()
    },
  })
  const hasMailingAddress = useFormState(form, ({values}) => values.mailingAddressSelected)

  return (
    <Form form={form}>
      <Question
        image="idVerified"
        title={t('addressInput.title')}
        description={t('addressInput.description')}
      >
        <AddressForm addressType="address" defaultAddress={address} />
        <ZuntoCheckbox
          label={t('addressInput.differentMailingAddress')}
          isChecked={hasMailingAddress}
          onChangeCheck={(isChecked) => form.setValue('mailingAddressSelected', isChecked)}
        />
        {hasMailingAddress ? (
          <>
            <Divider />
            <Text variant="h2" textAlign="center" accessibilityRole="header">
              {t('addressInput.mailingAddress')}
            </Text>
            <AddressForm addressType="mailingAddress" defaultAddress={mailingAddress} />
          </>
        ) : null}
        <SubmitButton label={t('common:confirm')} />
      </Question>
    </Form>
  )
}
