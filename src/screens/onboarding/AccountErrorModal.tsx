import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {NO_ANSWER} from '@/overlays/modal-contents/notKnownYetModal'
import {fateOf} from '@/store/orders/fate'

export const ACCOUNT_UNKNOWN = 'It isn’t known yet whether your account was created. Please try again.'

const refused = {title: 'Uh oh!', body: 'We were unable to create your account.'}
const unknown = {title: NO_ANSWER, body: ACCOUNT_UNKNOWN}

/** Why a sign-up has ended without an account, as far as that is known. */
export const AccountErrorModal = ({failure}: {failure: unknown}) => (
  <ErrorModal
    {...defaultErrorContent.serviceUnavailable}
    {...(fateOf(failure) === 'refused' ? refused : unknown)}
  />
)
