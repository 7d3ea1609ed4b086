import {useEffect, useEffectEvent, useState} from 'react'
import {images} from '@/design-system/assets/images'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {getCurrentUserMemberId} from '@/store/members/selectors'
import {logoutUser} from '@/store/session/actions'

/** How the back end refuses a password; the stage counts the failed attempts. */
export interface PasswordErrorBody {
  statusCode?: number
  error?: {stage?: number}
}

const UNKNOWN = 'Looks like something went wrong. Please try again.'
const UNCHECKED = 'We couldn’t check your password. Please try again.'
const WRONG = 'Please enter the correct password.'
const LAST_ATTEMPT = `${WRONG} You may get locked out if you have too many failed attempts.`

/** Signs out however it is closed: by its button, by the phone's back button, or by another modal. */
const LockModal = () => {
  const dispatch = useAppDispatch()
  const isSignedIn = useAppSelector((state) => getCurrentUserMemberId(state) !== '')
  // An expired session closes it too; another sign-out could end the one that follows.
  const signOut = useEffectEvent(() => {
    if (isSignedIn) void dispatch(logoutUser())
  })
  useEffect(() => () => signOut(), [])
  return (
    <ErrorModal
      imageSource={images.passwordError}
      title="Sorry"
      body="You’ve entered your password incorrectly too many times."
      button={{label: 'Back to Login'}}
    />
  )
}

/**
 * The message below a password field, and its setter, which takes the body of the refusal, an empty one when there was
 * no answer. Without any it clears the message.
 */
export const usePasswordErrorMessage = () => {
  const [message, setMessage] = useState('')
  const {openModal} = useModalSlot()

  const setError = (error?: PasswordErrorBody, customMessage?: string) => {
    if (!error) return setMessage('')
    if (!error.statusCode) return setMessage(UNCHECKED)
    if (error.statusCode !== 403) return setMessage(UNKNOWN)
    const stage = error.error?.stage ?? 0
    if (stage <= 1) return setMessage(customMessage ?? WRONG)
    if (stage === 2) return setMessage(customMessage ?? LAST_ATTEMPT)
    setMessage(UNKNOWN)
    openModal({name: 'Incorrect password', component: <LockModal />, config: {isStatic: true}})
  }

  return [message, setError] as const
}
