import {formatAmountToCurrency, readSum} from '@/core/format/money'
import {images} from '@/design-system/assets/images'
import {Bold} from '@/design-system/theme/typography'
import {goBack, resetToTabs} from '@/routing/navigation'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import type {ErrorModalContent} from '@/overlays/modal-contents/types'
import {CardtoCardErrorEnum} from '@/store/cards/types'
import {Body, Sum} from '../texts'
import {isLimitReached, type TransferError} from './TransferError'

const unavailable: ErrorModalContent = {
  ...defaultErrorContent.serviceUnavailable,
  button: {label: 'Close', onPress: resetToTabs},
}

const tooMuch = (title: string, period: string, {limit, exceededAmount}: TransferError) => ({
  imageSource: images.fullWallet,
  title,
  body: (
    <Body>
      The amount you've entered exceeds your {period} transfer limit of
      <Sum of={limit} />
      by<Bold> {formatAmountToCurrency(exceededAmount)}</Bold>. Please adjust your amount.
    </Body>
  ),
  button: {label: 'Close'},
})

const tooOften = (title: string, period: string, until: string, {limit}: TransferError) => ({
  imageSource: images.walletErrorIcon,
  title,
  body: (
    <Body>
      You've reached your limit of<Bold> {limit} </Bold>transfers per {period}. Please wait until {until} to
      make a transfer.
    </Body>
  ),
  button: {label: 'Back to Home', onPress: resetToTabs},
})

export const getTransferRequestErrorModalProps = (error: TransferError): ErrorModalContent => {
  switch (error.type?.replace(/^PARENT_/, '')) {
    case 'DAILY_MONETARY_TRANSFER_LIMIT':
      return tooMuch('Amount Exceeds Daily Limit', 'daily', error)
    case 'MONTHLY_MONETARY_TRANSFER_LIMIT':
      return tooMuch('Amount Exceeds Monthly Transfer Limit', 'monthly', error)
    case 'DAILY_OCCURRENCE_TRANSFER_LIMIT':
      return tooOften('Daily Transfer Limit Reached', 'day', 'tomorrow', error)
    case 'MONTHLY_OCCURRENCE_TRANSFER_LIMIT':
      return tooOften('Monthly Transfer Limit Reached', 'month', 'the 1st of next month', error)
    default:
      return unavailable
  }
}

/** What a parent reads when money for a child was refused. */
export const getErrorProps = (error: TransferError = {}): ErrorModalContent => {
  if (error.type !== CardtoCardErrorEnum.CHILD_CARD_MAX_BALANCE)
    return isLimitReached(error) ? getTransferRequestErrorModalProps(error) : unavailable

  const [limit, balance, amount] = [error.limit, error.currentBalance, error.amountRequested].map(readSum)
  if (!limit || !balance || !amount) return unavailable
  return {
    imageSource: images.fullWallet,
    title: 'Amount Exceeds Account Limit',
    body: (
      <Body>
        Your child can only have
        <Sum of={limit.toFixed()} />
        in their Zunto wallet. The amount you're trying to add exceeds that by
        <Bold> {formatAmountToCurrency(balance.plus(amount).minus(limit).toFixed())}. </Bold>
        Please try again.
      </Body>
    ),
    button: {label: 'Back', onPress: goBack},
  }
}
