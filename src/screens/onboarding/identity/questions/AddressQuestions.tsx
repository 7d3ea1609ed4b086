/*
 * Asks for a parent's home address and, if a box is ticked, a separate mailing address, then hands
 * both to onConfirm. One form holds the two addresses and the tick, which decides whether the
 * second set of fields is drawn and which address gets today's date as confirmedAt. Starting
 * values come from the props, so a caller can bring earlier answers back.
 */
import {AddressForm} from '@/components/address-form/AddressForm'
import {ZuntoCheckbox} from '@/components/fields/ZuntoCheckbox'
import {SubmitButton} from '@/components/SubmitButton'
import {PrimaryAndMailingAddressValidation} from '@/components/validations/AddressValidation'
import {formatDate} from '@/core/format/dates'
import {Form, useForm, useFormState} from '@/core/form/Form'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Divider} from '@/design-system/components/Divider'
import {Text} from '@/design-system/components/Text'
import type {Address} from '@/store/addresses/types'
import {QuestionCard} from './QuestionCard'

/**
 * Both keys are present in the result even without a separate mailing address. Which of them
 * serves for mail shows in confirmedAt, as the tick itself isn't passed on.
 */
interface Addresses {
  address: Partial<Address>
  mailingAddress: Partial<Address>
}

interface AddressQuestionsProps extends Partial<Addresses> {
  hasMailingAddress?: boolean
  onConfirm: (addresses: Addresses) => void
}

/** Only the address that serves for mail is dated. */
const date = ({confirmedAt: _before, ...address}: Partial<Address>, isForMail: boolean): Partial<Address> =>
  isForMail ? {...address, confirmedAt: formatDate(new Date(), 'ddd MMM DD YYYY')} : address

/** Where the parent lives, and where the mail goes. */
export const AddressQuestions = ({
  address = {},
  mailingAddress = {},
  hasMailingAddress = false,
  onConfirm,
}: AddressQuestionsProps) => {
  const {t} = useTranslation(['mitekIDVerification', 'common'])
  // Validation runs on mount too, so gaps in the starting values count before the first edit.
  const form = useForm({
    initialValues: {address, mailingAddress, mailingAddressSelected: hasMailingAddress},
    schema: PrimaryAndMailingAddressValidation(),
    validateOnMount: true,
    // With the box unticked, address is dated and mailingAddress loses any old date; with it
    // ticked, it is the other way round.
    onSubmit: ({mailingAddressSelected, ...given}) =>
      onConfirm({
        address: date(given.address, !mailingAddressSelected),
        mailingAddress: date(given.mailingAddress, mailingAddressSelected),
      }),
  })
  const isMailElsewhere = useFormState(form, ({values}) => values.mailingAddressSelected)

  return (
    <Form form={form}>
      <QuestionCard
        image="idVerified"
        title={t('addressInput.title')}
        description={t('addressInput.description')}
      >
        <AddressForm addressType={form.name('address')} defaultAddress={address} />
        <ZuntoCheckbox
          label={t('addressInput.differentMailingAddress')}
          isChecked={isMailElsewhere}
          onChangeCheck={(isChecked) => form.setValue('mailingAddressSelected', isChecked)}
        />
        {isMailElsewhere ? (
          <>
            <Divider />
            <Text variant="h2" textAlign="center" accessibilityRole="header">
              {t('addressInput.mailingAddress')}
            </Text>
            <AddressForm addressType={form.name('mailingAddress')} defaultAddress={mailingAddress} />
          </>
        ) : null}
        <SubmitButton label={t('common:confirm')} />
      </QuestionCard>
    </Form>
  )
}
