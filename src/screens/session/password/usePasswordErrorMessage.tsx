import {useState} from 'react'
import {images} from '@/design-system/assets/images'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {usePageModal} from '@/overlays/modal-slot/usePageModal'
import {useAppDispatch} from '@/store/hooks'
import {logoutUser} from '@/store/session/actions'

/** How the back end refuses a password; the stage counts the failed attempts. */
export interface PasswordErrorBody {
  statusCode?: number
  error?: {stage?: number}
}

const UNKNOWN = 'Looks like something went wrong. Please try again.'
const WRONG = 'Please enter the correct password.'
const LAST_ATTEMPT = `${WRONG} You may get locked out if you have too many failed attempts.`

/**
 * The message below a password field, and its setter, which takes the body of the refusal, an empty one when there was
 * no answer. Without any it clears the message.
 */
export const usePasswordErrorMessage = () => {
  const [message, setMessage] = useState('')
  const dispatch = useAppDispatch()
  const openModal = usePageModal()

  const setError = (error?: PasswordErrorBody, customMessage?: string) => {
    if (!error) return setMessage('')
    if (error.statusCode !== 403) return setMessage(UNKNOWN)
    const stage = error.error?.stage ?? 0
    if (stage <= 1) return setMessage(customMessage ?? WRONG)
    if (stage === 2) return setMessage(customMessage ?? LAST_ATTEMPT)
    setMessage(UNKNOWN)
    openModal({
      name: 'Incorrect password',
      component: (
        <ErrorModal
          imageSource={images.passwordError}
          title="Sorry"
          body="You’ve entered your password incorrectly too many times."
          button={{label: 'Back to Login', onPress: () => void dispatch(logoutUser())}}
        />
      ),
      config: {isStatic: true},
    })
  }

  return [message, setError] as const
}
