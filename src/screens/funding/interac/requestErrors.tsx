import Decimal from 'decimal.js'
import type {ReactNode} from 'react'
import {formatCurrencyAmount} from '@/components/amounts/formatCurrencyAmount'
import {images} from '@/design-system/assets/images'
import {Bold} from '@/design-system/theme/typography'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import type {ErrorModalContent} from '@/overlays/modal-contents/types'
import type {LoadErrorBody} from '@/store/cards/types'

const Money = ({amount}: {amount: Decimal}) => <Bold>{formatCurrencyAmount(amount.toFixed(2))}</Bold>

/** Explains why a money request was refused, with what to do about it: change the amount, or come back later. */
export const createInteracLoadRequestErrorModalParams = (
  error: unknown,
  goHome: () => void,
): ErrorModalContent => {
  const body = (error ?? {}) as LoadErrorBody
  const limit = new Decimal(body.limit ?? 0)
  const loaded = new Decimal(
    (body.type === 'PARENT_CARD_MAX_BALANCE' ? body.currentBalance : body.amountLoaded) ?? 0,
  )
  const isReached = loaded.eq(limit)
  const over = <Money amount={new Decimal(body.amountRequested ?? 0).plus(loaded).minus(limit)} />
  const most = <Money amount={limit} />

  const later = (title: string, text: ReactNode, imageSource = images.walletErrorIcon) => ({
    imageSource,
    title,
    body: text,
    button: {label: 'Back to Home', onPress: goHome},
  })
  const less = (title: string, text: ReactNode) => ({
    imageSource: images.fullWallet,
    title,
    body: text,
    button: {label: 'Close'},
  })

  switch (body.type) {
    case 'DAILY_MONETARY_LIMIT':
      return isReached
        ? later(
            'Daily Limit Reached',
            <>You’ve reached your {most} daily load limit. Please wait until tomorrow to load your Wallet.</>,
            images.fullWallet,
          )
        : less(
            'Amount Exceeds Daily Limit',
            <>
              You’ve exceeded your {most} daily load limit by {over}. Please adjust your amount.
            </>,
          )
    case 'DAILY_TRANSACTION_LIMIT':
      return later(
        'Daily Limit Reached',
        <>
          You’ve reached your limit of <Bold>{limit.toFixed()} loads per day</Bold> Please wait until tomorrow
          to load your Wallet.
        </>,
      )
    case 'MONTHLY_MONETARY_LIMIT':
      return isReached
        ? later(
            'Monthly Limit Reached',
            <>
              You’ve reached your {most} monthly load limit. Please wait until next month to load your Wallet.
            </>,
            images.fullWallet,
          )
        : less(
            'Amount Exceeds Monthly Limit',
            <>
              You’ve exceeded your {most} monthly load limit by {over}. Please adjust your amount.
            </>,
          )
    case 'MONTHLY_TRANSACTION_LIMIT':
      return later(
        'Monthly Limit Reached',
        <>
          You’ve reached your limit of <Bold>{limit.toFixed()}</Bold> loads per month. Please wait until the
          1st of next month to load your Wallet.
        </>,
      )
    case 'PENDING_INTERAC_TRANSACTION_LIMIT':
      return later(
        'Limit Reached',
        'You already have a request pending to load funds. Before creating a new request, please ask the recipient to accept the request or cancel.',
      )
    case 'PARENT_CARD_MAX_BALANCE':
      return isReached
        ? later(
            'Account limit reached',
            <>You’ve reached your {most} allowed Wallet balance.</>,
            images.fullWallet,
          )
        : less(
            'Amount Exceeds Account Limit',
            <>
              The amount you’ve entered exceeds your maximum allowed Wallet balance by {over}. Please adjust
              your amount.
            </>,
          )
    case 'INTERAC_MAX_LOAD_REQUEST_TEMPLATES':
      return {
        ...defaultErrorContent.uhoh,
        body: 'You can only remember up to 5 transactions.',
        button: {label: 'Close'},
      }
    default:
      return {...defaultErrorContent.uhoh, button: {label: 'Close'}}
  }
}
