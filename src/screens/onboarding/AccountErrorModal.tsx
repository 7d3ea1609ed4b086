import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {fateOf} from '@/store/orders/fate'

export const ACCOUNT_UNKNOWN = 'It isn’t known yet whether your account was created. Please try again.'

/** Why a sign-up has ended without an account, as far as that is known. */
export const AccountErrorModal = ({failure}: {failure: unknown}) => (
  <ErrorModal
    {...defaultErrorContent.serviceUnavailable}
    title="Uh oh!"
    body={fateOf(failure) === 'refused' ? 'We were unable to create your account.' : ACCOUNT_UNKNOWN}
  />
)
