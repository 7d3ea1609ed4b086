/*
 * Holds the modals for a withdrawal that didn't go through, all built on ErrorModal and fed by
 * props alone. Two tell of too many withdrawals and lead away through the caller's onPress; two
 * tell of too high an amount and merely offer to close, so that a lower one can be entered. The
 * last covers other failures, including those whose outcome is unknown.
 */
import {formatAmountToCurrency} from '@/core/format/money'
import {images} from '@/design-system/assets/images'
import {Bold} from '@/design-system/theme/typography'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {NO_ANSWER} from '@/overlays/modal-contents/notKnownYetModal'
import {Body, Sum} from '../texts'

/**
 * Undefined is allowed because the figures come from an error body whose fields may be missing.
 */
type Figure = number | string | undefined

/**
 * The limit is a count of withdrawals, not money, so it is printed without currency formatting: 3
 * gives "3 withdrawals per day".
 */
interface OccurrenceProps {
  onPress: () => void
  withdrawalOccurenceLimit: Figure
}

export const DailyLimitErrorModal = ({onPress, withdrawalOccurenceLimit}: OccurrenceProps) => (
  <ErrorModal
    imageSource={images.walletErrorIcon}
    title="Daily Limit Reached"
    body={
      <Body>
        You’ve reached your limit of<Bold> {withdrawalOccurenceLimit} withdrawals per day. </Bold>Please wait
        until tomorrow to withdraw from your Wallet.
      </Body>
    }
    button={{label: 'Back to Home', onPress}}
  />
)

export const MonthlyLimitErrorModal = ({onPress, withdrawalOccurenceLimit}: OccurrenceProps) => (
  <ErrorModal
    imageSource={images.walletErrorIcon}
    title="Monthly Limit Reached"
    body={
      <Body>
        You’ve reached your limit of<Bold> {withdrawalOccurenceLimit} withdrawals per month. </Bold>Please
        wait until the 1st of next month to withdraw from your Wallet.
      </Body>
    }
    button={{label: 'Back to Home', onPress}}
  />
)

/**
 * Both are sums of money. With a limit of 500 and an excess of 20 the text names 500 as the limit
 * and 20 as the amount above it; the excess is taken as given, not worked out here.
 */
interface AmountProps {
  withdrawalAmountLimit: Figure
  exceededAmount: Figure
}

export const DailyAmountErrorModal = ({withdrawalAmountLimit, exceededAmount}: AmountProps) => (
  <ErrorModal
    imageSource={images.fullWallet}
    title="Amount exceeds daily limit"
    body={
      <Body>
        The amount you’ve entered exceeds the daily limit of
        <Sum of={withdrawalAmountLimit} />
        by<Bold> {formatAmountToCurrency(exceededAmount)}. </Bold>Please enter a lower amount or wait until
        tomorrow to withdraw funds from your Wallet.
      </Body>
    }
    button={{label: 'Close'}}
  />
)

export const MonthlyAmountErrorModal = ({withdrawalAmountLimit, exceededAmount}: AmountProps) => (
  <ErrorModal
    imageSource={images.fullWallet}
    title="Amount exceeds monthly limit"
    body={
      <Body>
        The amount you've entered exceeds the monthly limit of
        <Sum of={withdrawalAmountLimit} />
        by<Bold> {formatAmountToCurrency(exceededAmount)}. </Bold>Please enter a lower amount or wait until
        the 1st of next month to withdraw from your Wallet.
      </Body>
    }
    button={{label: 'Close'}}
  />
)

/**
 * The withdrawal page's confirm step passes no onPress, while useWithdrawalData passes one that
 * repeats its request.
 */
interface UnsuccessfulProps {
  onPress?: () => void
  onSecondaryPress: () => void
  /** Nobody knows whether it has failed. */
  unknownEnd?: string
}

/**
 * A given `unknownEnd` replaces both title and body, so that the modal doesn't claim a failure
 * that nobody can vouch for. Both buttons stay the same in either case.
 */
export const UnsuccessfulErrorModal = ({onPress, onSecondaryPress, unknownEnd}: UnsuccessfulProps) => (
  <ErrorModal
    imageSource={images.walletErrorIcon}
    title={unknownEnd ? NO_ANSWER : 'Withdraw Unsuccessful'}
    body={
      unknownEnd ??
      'An error occurred while withdrawing funds from Zunto Wallet. Please try again, and if the problem persist contact support.'
    }
    button={{label: 'Try Again', onPress}}
    secondaryButton={{label: 'Contact Support', onPress: onSecondaryPress}}
  />
)
