import {lottieAnimations} from '@/design-system/assets/lottieAnimations'
import {navigate} from '@/routing/navigation'
import type {ErrorModalContent} from '@/overlays/modal-contents/types'
import {Italic} from '../emphasis'
import {ConfirmCancelResult} from './ConfirmCancelResult'

type NamedContent = ErrorModalContent & {name: string}

const button = {label: 'Back to Wallet', onPress: () => navigate('AppTabNavigator')}

const tooLate = (title: string, answer: string): NamedContent => ({
  name: 'Cancel Request Already Completed',
  animatedViewSource: lottieAnimations.uhoh,
  title,
  body: (
    <>
      We were unable to cancel your <Italic>Interac</Italic> e-Transfer request because the recipient has
      already {answer}.
    </>
  ),
  button,
})

/** Why a money request wasn't cancelled, or may not have been. */
export const cancelErrors: Partial<Record<ConfirmCancelResult, NamedContent>> = {
  [ConfirmCancelResult.ERRORED]: {
    name: 'Cancel Request Not Sent',
    animatedViewSource: lottieAnimations.brokenZ,
    title: 'Request Not Cancelled',
    body: (
      <>
        We could not cancel your <Italic>Interac e-Transfer</Italic> request. Please check back later.
      </>
    ),
    button,
  },
  [ConfirmCancelResult.ALREADY_COMPLETED]: tooLate('Request Already Completed', 'accepted'),
  [ConfirmCancelResult.ALREADY_DECLINED]: tooLate('Request Already Declined', 'declined'),
}
