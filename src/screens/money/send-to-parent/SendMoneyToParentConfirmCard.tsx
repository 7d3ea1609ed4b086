import type Decimal from 'decimal.js'
import {PageCard} from '@/components/PageCard'
import {formatAmountToCurrency} from '@/core/format/money'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {setCardBalance} from '@/store/cards/setters'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {getCurrentUserCardId, getParent} from '@/store/members/selectors'
import {Row, Title} from '../pageParts'
import {getErrorProps} from '../refusals/toParent'
import {useTransfer} from '../useTransfer'
import type {ToParentStep} from './steps'

export const SendMoneyToParentConfirmCard = ({
  childBalance,
  formData: {amount},
  goToNextPage,
  goToPreviousPage,
}: ToParentStep) => {
  const dispatch = useAppDispatch()
  const parent = useAppSelector(getParent)
  const accountId = useAppSelector(getCurrentUserCardId)

  const goBackToAmount = (newBalance?: Decimal) => {
    if (newBalance && accountId) dispatch(setCardBalance({accountId, newBalance}))
    goToPreviousPage()
  }
  const send = useTransfer({
    onSent: goToNextPage,
    refusal: (error) => getErrorProps(error, goBackToAmount),
  })

  return (
    <PageCard>
      <Title>Confirm Transaction</Title>
      <Row picture="walletSmall" label="Available Funds" value={formatAmountToCurrency(childBalance)} />
      <Row picture="money" label="Amount to Parent" value={formatAmountToCurrency(amount)} />
      <ZuntoButton label="Send Money To Parent" onPress={() => parent && send(amount, parent.memberId)} />
      <ZuntoButton mt={10} theme="secondary" label="Edit" onPress={goToPreviousPage} />
    </PageCard>
  )
}
