/*
 * Shows a child the available funds and the amount for the parent before the money goes, with a
 * second button back to editing. The amount comes from formData and the balance from the shared
 * props, while the parent and the card id come from the store. Refusals are worded by
 * getErrorProps, which gets goBackToAmount as its way back.
 */
import type Decimal from 'decimal.js'
import {PageCard} from '@/components/PageCard'
import {formatAmountToCurrency} from '@/core/format/money'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {setCardBalance} from '@/store/cards/setters'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {getMembers} from '@/store/members/actions'
import {getCurrentUserCardId, getParent} from '@/store/members/selectors'
import {useLoadOnOpen} from '@/store/requests/useLoadOnOpen'
import {Row, MoneyPageTitle} from '../pageParts'
import {getErrorProps} from '../refusals/toParent'
import type {TransferError} from '../refusals/TransferError'
import {useTransfer} from '../useTransfer'
import type {ToParentStep} from './steps'

export const SendMoneyToParentConfirmCard = ({
  childBalance,
  formData: {amount},
  goToNextPage,
  goToPreviousPage,
}: ToParentStep) => {
  const dispatch = useAppDispatch()
  const {openModal} = useModalSlot()
  const parent = useAppSelector(getParent)
  const accountId = useAppSelector(getCurrentUserCardId)

  // The order matters: the newer balance goes to the store first, then the flow returns to the
  // amount. A balance of zero counts as well, because a Decimal object is truthy. If the refusal
  // brought no balance, or the card id is unknown, only the page changes.
  const goBackToAmount = (newBalance?: Decimal) => {
    if (newBalance && accountId) dispatch(setCardBalance({accountId, newBalance}))
    goToPreviousPage()
  }
  const refusal = (error?: TransferError) => getErrorProps(error, goBackToAmount)
  const send = useTransfer({amount, onSent: goToNextPage, refusal, onBack: goToPreviousPage})

  // The family may not have come at the sign-in.
  useLoadOnOpen(parent ? '' : 'family', getMembers, {insists: true})
  const sendToParent = () => {
    // Without a known parent there is no id to send to. The modal then opens directly, and as
    // refusal gets no error here, getErrorProps falls back to its general message.
    if (parent) return send(parent.memberId)
    const content = refusal()
    openModal({name: content.title, component: <ErrorModal {...content} />})
  }

  return (
    <PageCard>
      <MoneyPageTitle>Confirm Transaction</MoneyPageTitle>
      <Row picture="walletSmall" label="Available Funds" value={formatAmountToCurrency(childBalance)} />
      <Row picture="money" label="Amount to Parent" value={formatAmountToCurrency(amount)} />
      <ZuntoButton label="Send Money To Parent" onPress={sendToParent} />
      <ZuntoButton mt={10} theme="secondary" label="Edit" onPress={goToPreviousPage} />
    </PageCard>
  )
}
