/*
 * Turns a refused transfer from a child to the parent into the picture, title, text and button of
 * an error modal. getErrorProps gets the error first: two card-balance refusals are answered on
 * the spot, limits go on to getTransferRequestErrorModalProps, and whatever fits nowhere ends at
 * notUs. The button follows from the cause: where another amount can help it leads back through
 * onBack, and where a full wallet or a used-up number of transfers stands in the way it leads
 * home.
 */
import type Decimal from 'decimal.js'
import {formatAmountToCurrency, readSum} from '@/core/format/money'
import {images} from '@/design-system/assets/images'
import {lottieAnimations} from '@/design-system/assets/lottieAnimations'
import {Bold} from '@/design-system/theme/typography'
import {goBack, resetToTabs} from '@/routing/navigation'
import type {ErrorModalContent} from '@/overlays/modal-contents/types'
import {CardtoCardErrorEnum} from '@/store/cards/types'
import {Body, Sum} from '../texts'
import {isLimitReached, type TransferError} from './TransferError'

/** Leads back to the amount; a balance that the back end knows better comes along. */
type OnBack = (newBalance?: Decimal) => void

/**
 * The fallback for a missing error, a type not handled here, or a balance that can't be read. Its
 * button calls goBack from the routing and not onBack, so no new balance travels with it.
 */
const notUs: ErrorModalContent = {
  animatedViewSource: lottieAnimations.brokenZ,
  title: 'Oops',
  body: 'It’s not you, it’s us. Please try sending money to your parent again.',
  button: {label: 'Back to Settings', onPress: goBack},
}
const backToHome = {label: 'Back to Home', onPress: resetToTabs}

export const getTransferRequestErrorModalProps = (
  {type, limit, exceededAmount}: TransferError,
  onBack: OnBack,
): ErrorModalContent => {
  // The wrapper calls onBack without arguments. Handed over directly, onBack would take whatever
  // the button passes to onPress for a new balance.
  const back = {label: 'Back', onPress: () => onBack()}
  switch (type) {
    // Both monetary cases read limit and exceededAmount as money. With a limit of 100 and an
    // exceededAmount of 25, the text names 100 as the cap and says that the entered amount is 25
    // over it, so a lower amount is the way out.
    case 'CHILD_DAILY_MONETARY_TRANSFER_LIMIT':
      return {
        imageSource: images.fullWallet,
        title: 'Amount is Over Your Daily Limit',
        body: (
          <Body>
            You can't send your parent more than <Bold>{formatAmountToCurrency(limit)}</Bold> per day. The
            amount you've entered is
            <Sum of={exceededAmount} />
            more than that. Please edit the amount.
          </Body>
        ),
        button: back,
      }
    case 'CHILD_MONTHLY_MONETARY_TRANSFER_LIMIT':
      return {
        imageSource: images.fullWallet,
        title: 'Amount is Over Your Monthly Limit',
        body: (
          <Body>
            You can't send your parent more than<Bold> {formatAmountToCurrency(limit)} per month</Bold>. The
            amount you've entered is
            <Sum of={exceededAmount} />
            more than that. Please edit your amount.
          </Body>
        ),
        button: back,
      }
    // In the two occurrence cases limit is a number of transfers, so it is printed as it stands
    // and not formatted as currency. Editing the amount wouldn't help, hence the button home.
    case 'CHILD_DAILY_OCCURRENCE_TRANSFER_LIMIT':
      return {
        imageSource: images.walletErrorIcon,
        title: 'Daily Transfer Limit Reached',
        body: (
          <Body>
            You’ve reached your limit of sending <Bold>{limit} per day</Bold> to your parent. Please wait
            until tomorrow to transfer more money to your parent.
          </Body>
        ),
        button: backToHome,
      }
    case 'CHILD_MONTHLY_OCCURRENCE_TRANSFER_LIMIT':
      return {
        imageSource: images.walletErrorIcon,
        title: 'Monthly Transfer Limit Reached',
        body: (
          <Body>
            You’ve reached your limit of sending<Bold> {limit} transfers per month</Bold> to your parent.
            Please wait until the 1st of next month to transfer money to your parent.
          </Body>
        ),
        button: backToHome,
      }
    default:
      return notUs
  }
}

/** What a child reads when money for the parent was refused. */
export const getErrorProps = (error: TransferError = {}, onBack: OnBack): ErrorModalContent => {
  // The default of the parameter covers undefined but not null; useTransfer turns null into
  // undefined before it asks for the refusal.
  if (error.type === CardtoCardErrorEnum.PARENT_CARD_MAX_BALANCE)
    return {
      imageSource: images.walletErrorIcon,
      title: 'Oops',
      body: "You can't send anymore money to your parent's Wallet right now.",
      button: backToHome,
    }
  if (error.type === CardtoCardErrorEnum.CHILD_CARD_MIN_BALANCE) {
    // A Decimal is an object and so truthy even at zero: an empty card still gets its own message
    // and hands 0 to onBack. Only a balance that couldn't be read falls through to notUs.
    const balance = readSum(error.currentBalance)
    return balance
      ? {
          imageSource: images.walletErrorIcon,
          title: 'Oops',
          body: 'You can’t send more money than you have in your Smart Card. Please try again.',
          button: {label: 'Back', onPress: () => onBack(balance)},
        }
      : notUs
  }
  return isLimitReached(error) ? getTransferRequestErrorModalProps(error, onBack) : notUs
}
