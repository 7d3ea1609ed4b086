import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {resetToSignIn} from '@/routing/navigation'

interface AccountErrorProps {
  username: string
  /** The answer to an account that was made can be lost, and it may be somebody else's: signing in tells. */
  hasAccount: boolean
}

/** Why a sign-up has ended without an account, or may seem to have. */
export const AccountErrorModal = ({username, hasAccount}: AccountErrorProps) =>
  hasAccount ? (
    <ErrorModal
      {...defaultErrorContent.serviceUnavailable}
      title="You have an account already"
      body="Log in with your email and password to go on."
      button={{label: 'Log In', onPress: () => resetToSignIn({username})}}
    />
  ) : (
    <ErrorModal
      {...defaultErrorContent.serviceUnavailable}
      title="Uh oh!"
      body="We were unable to create your account."
    />
  )
