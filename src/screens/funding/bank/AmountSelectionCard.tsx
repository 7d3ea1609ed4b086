/*
 * Asks how much to move from the account chosen on the page before, and stores the amount for the
 * confirmation page. The amount lives in a form whose rules are built from that account and the
 * funding limits, so nothing can be submitted until the limits have arrived. A notice about
 * overdraft appears beside the input as the amount changes; it informs and doesn't block.
 */
import {ButtonAmounts} from '@/components/amounts/ButtonAmounts'
import {AddFundsAmounts} from '@/components/amounts/presets'
import type {StepProps} from '@/components/form-flow/StepFlow'
import {InformationMessage} from '@/components/notice-cards/InformationMessage'
import {PageCard} from '@/components/PageCard'
import {SubmitButton} from '@/components/SubmitButton'
import {Form, useForm, useFormState} from '@/core/form/Form'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {Divider} from '@/design-system/components/Divider'
import {Text} from '@/design-system/components/Text'
import {keyboard} from '@/platform/keyboard'
import {useFundingLimits} from '@/store/appConfig/useFundingLimits'
import type {BankFunding} from './BankFunding'
import {AmountSelectionCardValidationSchema, checkIsAccountGoingIntoOverdraft} from './fundingLimits'
import {VQLAccountItem} from './VQLAccountItem'

const OVERDRAFT = 'Note that this transaction will put your bank account on overdraft.'

export const AmountSelectionCard = ({
  formData: {selectedVQLAccount},
  addToFormData,
  goToNextPage,
}: StepProps<BankFunding>) => {
  const {t} = useTranslation(['vqlAddFunds', 'common'])
  const limits = useFundingLimits()
  // Without limits there is no schema and an amount would go unchecked, which is why both the
  // keyboard's submit and the button below wait for them.
  const form = useForm<{selectedAmount?: number}>({
    initialValues: {},
    schema: limits && AmountSelectionCardValidationSchema(selectedVQLAccount, limits),
    validateOnMount: true,
    // The amount is stored before the page turns, since the next card reads it from the form data.
    onSubmit: ({selectedAmount}) => {
      keyboard.dismiss()
      addToFormData({selectedAmount})
      goToNextPage()
    },
  })
  // Validation runs on mount, when the amount is still undefined and the required rule fails. That
  // error is held back until there is a value, so an untouched page shows no complaint.
  const {amount, error} = useFormState(form, ({values, errors}) => ({
    amount: values.selectedAmount,
    error: values.selectedAmount === undefined ? undefined : errors.selectedAmount,
  }))

  return (
    <Form form={form}>
      <PageCard>
        <Text variant="body0-bold" accessibilityRole="header" textAlign="center">
          {t('amountSelection.title')}
        </Text>
        <Box flexDirection="row" my={20}>
          <VQLAccountItem vqlAccount={selectedVQLAccount} />
        </Box>
        <Divider />
        <Text variant="body0-bold" textAlign="center" mt={20} mb={10}>
          {t('amountSelection.subTitle')}
        </Text>
        <ButtonAmounts
          currencyStrings={AddFundsAmounts}
          onChange={(selectedAmount) => form.setValue('selectedAmount', selectedAmount)}
          onSubmitEditing={() => limits && void form.submit()}
          error={error}
        />
        {checkIsAccountGoingIntoOverdraft(selectedVQLAccount, amount ?? 0) ? (
          <>
            <Divider mb={10} />
            <InformationMessage>{OVERDRAFT}</InformationMessage>
          </>
        ) : null}
        <SubmitButton mt={20} label={t('common:next')} disabled={!limits || !amount} />
      </PageCard>
    </Form>
  )
}
