/*
 * Turns the server's reason for refusing a load into the modal shown to the parent. The error's
 * type picks the content: monetary limits lead back to the amount, transaction limits lead out of
 * the flow, and a ledger failure offers an email to support. The error arrives as unknown and is
 * read without checks, so the exported function catches whatever goes wrong on the way and shows
 * the outage content instead.
 */
import Decimal from 'decimal.js'
import {Config} from '@/core/config/Config'
import {formatAmountToCurrency} from '@/core/format/money'
import {images} from '@/design-system/assets/images'
import {Bold} from '@/design-system/theme/typography'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import type {ErrorModalContent} from '@/overlays/modal-contents/types'
import {links} from '@/platform/links'
import {CardLoadFundErrorEnum, LoadRequestErrorEnum, type LoadErrorBody} from '@/store/cards/types'

interface MonetaryLimit {
  limit: Decimal
  difference: Decimal
  type: string
}

/**
 * Looks only at the prefix, so a type that doesn't start with DAILY reads as monthly; it is called
 * for limit errors alone.
 */
const periodOf = (type: string) => (type.startsWith('DAILY') ? 'daily' : 'monthly')

const MonetaryLimitErrorModalText = ({limit, difference, type}: MonetaryLimit) => (
  <>
    You’ve exceeded your <Bold>{formatAmountToCurrency(limit.toFixed(), {integersOnly: true})}</Bold>{' '}
    {periodOf(type)} load limit by <Bold>{formatAmountToCurrency(difference.toFixed())}</Bold>. Please adjust
    your amount.
  </>
)

/**
 * The limit here is a count of loads, not a sum of money, and is therefore printed without
 * currency formatting.
 */
const TransactionLimitErrorModalText = ({limit, type}: Pick<LoadErrorBody, 'limit' | 'type'>) => {
  const isDaily = type === LoadRequestErrorEnum.DAILY_TRANSACTION_LIMIT
  return (
    <>
      You’ve reached your limit of <Bold>{`${limit} loads per ${isDaily ? 'day' : 'month'}`}</Bold>. Please
      wait until {isDaily ? 'tomorrow' : 'the 1st of next month'} to load your Wallet.
    </>
  )
}

const FundingLimitErrorModalText = () => (
  <>
    An error occurred while adding funds to your Zunto Wallet. Please contact us at{' '}
    <Bold>{`${Config.SUPPORT_EMAIL}.`}</Bold>
  </>
)

type NamedContent = ErrorModalContent & {name: string}

const monetaryLimit = (error: LoadErrorBody, onBack: () => void): NamedContent => {
  // A missing amount becomes NaN, which Decimal accepts and carries through the arithmetic, so the
  // single check below covers all three fields.
  const limit = new Decimal(error.limit ?? NaN)
  // What was asked for plus what was already loaded, less the limit: 200 requested after 400
  // loaded against a limit of 500 is 100 too much.
  const difference = new Decimal(error.amountRequested ?? NaN).plus(error.amountLoaded ?? NaN).minus(limit)
  // Thrown for getLoadErrorModalProps to catch, so the parent sees the outage text and not a
  // sentence with NaN in it.
  if (difference.isNaN()) throw new Error('The refusal lacks an amount')
  return {
    name: 'Monetary limit reached',
    imageSource: images.fullWallet,
    title: `Amount exceeds ${periodOf(error.type)} limit`,
    body: <MonetaryLimitErrorModalText limit={limit} difference={difference} type={error.type} />,
    button: {label: 'Back', onPress: onBack},
  }
}

/**
 * Returns undefined for types it doesn't know and leaves the choice of a fallback to the caller.
 */
const contentOf = (
  error: LoadErrorBody,
  onLeave: () => void,
  onBack: () => void,
): NamedContent | undefined => {
  switch (error.type) {
    case LoadRequestErrorEnum.DAILY_MONETARY_LIMIT:
    case LoadRequestErrorEnum.MONTHLY_MONETARY_LIMIT:
      return monetaryLimit(error, onBack)
    case LoadRequestErrorEnum.DAILY_TRANSACTION_LIMIT:
    case LoadRequestErrorEnum.MONTHLY_TRANSACTION_LIMIT:
      return {
        name: 'Transaction limit reached',
        imageSource: images.walletErrorIcon,
        title: periodOf(error.type) === 'daily' ? 'Daily Limit Reached' : 'Monthly Limit Reached',
        body: <TransactionLimitErrorModalText limit={error.limit} type={error.type} />,
        button: {label: 'Back to Home', onPress: onLeave},
      }
    case CardLoadFundErrorEnum.FUND_ACCOUNT_FROM_SUSPENSE_LEDGER_ERROR:
      return {
        name: 'Suspense ledger error',
        imageSource: images.walletErrorIcon,
        title: 'Funding Failure',
        body: <FundingLimitErrorModalText />,
        button: {
          label: 'Contact Us',
          // A rejected attempt to open the mail link is swallowed, so it doesn't surface as an
          // unhandled rejection.
          onPress: () => void links.open(`mailto:${Config.SUPPORT_EMAIL}`).catch(() => {}),
        },
        secondaryButton: {label: 'Close', onPress: onLeave},
      }
  }
}

/** Explains why the bank's money didn't come; whatever can't be read is an outage. */
export const getLoadErrorModalProps = (
  error: unknown,
  onLeave: () => void,
  onBack: () => void,
): NamedContent => {
  // Keeps the default button's other properties and replaces only its press, so that closing the
  // modal also leaves the flow.
  const outage = {
    ...defaultErrorContent.serviceUnavailable,
    name: defaultErrorContent.serviceUnavailable.title,
    button: {...defaultErrorContent.serviceUnavailable.button, onPress: onLeave},
  }
  try {
    // The cast checks nothing: an undefined error throws as soon as its type is read and lands in
    // the catch, while an unknown type comes back undefined and takes the fallback here.
    return contentOf(error as LoadErrorBody, onLeave, onBack) ?? outage
  } catch {
    return outage
  }
}
