/*
 * Shows the chosen account and amount and, on confirmation, orders the transfer. The press goes
 * through the request made by useOrder, and RequestButton follows that same request to learn how
 * it ended. Success replaces the flow with the success screen, while a refusal is turned into a
 * modal whose buttons lead either out of the flow or back to the amount.
 */
import Decimal from 'decimal.js'
import type {StepProps} from '@/components/form-flow/StepFlow'
import {moneyOrdered} from '@/components/orders/orderWords'
import {useOrder} from '@/components/orders/useOrder'
import {PageCard} from '@/components/PageCard'
import {RequestButton} from '@/components/RequestButton'
import {formatAmountToCurrency} from '@/core/format/money'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Text} from '@/design-system/components/Text'
import {Bold} from '@/design-system/theme/typography'
import {goBack, replace} from '@/routing/navigation'
import {useErrorModal} from '@/overlays/modal-contents/useErrorModal'
import {addFunds} from '@/store/cards/actions'
import type {Customer} from '@/store/orders/changeOnce'
import {useStorage} from '@/store/storage/useStorage'
import {PictureRow} from '../PictureRow'
import {getAccountDisplayName} from './accounts'
import type {BankFunding} from './BankFunding'
import {getLoadErrorModalProps} from './loadErrors'

export const ConfirmTransactionCard = ({
  formData: {selectedVQLAccount, selectedAmount},
  goToPreviousPage,
}: StepProps<BankFunding>) => {
  const {t} = useTranslation('vqlAddFunds')
  const openError = useErrorModal()
  // The amount is sent as text: toFixed without an argument writes plain decimal notation and
  // rounds nothing, so 50.25 goes out as "50.25".
  const add = (customer: Customer) =>
    addFunds({vqlAccount: selectedVQLAccount, amount: new Decimal(selectedAmount).toFixed(), customer})
  const request = useOrder(add, {
    ordered: moneyOrdered('funds', selectedAmount),
    // The first callback leaves the screen and the second returns to the amount page, so a
    // monetary limit refusal can send the parent back to enter less.
    tell: (error, failure) => openError(getLoadErrorModalProps(error, goBack, goToPreviousPage), failure),
    onBack: goToPreviousPage,
  })
  const {storage, setValue} = useStorage()

  const confirm = () => {
    // Written only while unset, so later confirmations skip the storage write.
    if (!storage.hasAddedFunds) setValue({key: 'hasAddedFunds', value: true})
    // The promise is dropped on purpose: the outcome reaches the page through the button's onDone
    // and onRefused.
    void request.run()
  }

  return (
    <PageCard>
      <Text variant="body0-bold" accessibilityRole="header" textAlign="center">
        {t('confirmTransaction.title')}
      </Text>
      <PictureRow picture="confirmTransactionCreditCardNew">
        {t('confirmTransaction.from')}
        <Bold>
          {getAccountDisplayName(selectedVQLAccount)} {selectedVQLAccount.maskedAccountId}
        </Bold>
      </PictureRow>
      <PictureRow picture="confirmTransactionAddMoneyToWalletNew">
        <Bold>
          {formatAmountToCurrency(selectedAmount)}
          {t('confirmTransaction.amountConfirm')}
        </Bold>
      </PictureRow>
      <RequestButton
        mt={40}
        label={t('confirmTransaction.buttonLabel')}
        request={request}
        onPress={confirm}
        // In place of the flow: nothing leads back to the button that has moved the money.
        onDone={() => replace('AddFundsSuccess')}
        onRefused={request.explain}
      />
    </PageCard>
  )
}
