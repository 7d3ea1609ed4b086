import {untracked, type Outcome} from '@/store/requests/serverAction'
import {useServerAction} from '@/store/requests/useServerAction'
import {validateUserPassword} from '@/store/session/validateUserPassword'
import {usePasswordErrorMessage, type PasswordErrorBody} from './usePasswordErrorMessage'

/**
 * Asks the back end, which counts the wrong ones, for the signed-in member's password. `message` stands below its
 * field; `customMessage` takes the place of the one for a wrong password.
 */
export const usePasswordCheck = (customMessage?: string) => {
  const [message, setError] = usePasswordErrorMessage()

  /** `onRight` runs while the button is still busy. */
  const check = (password: string, onRight: () => unknown) => async (): Promise<Outcome<void>> => {
    setError()
    const answer = await untracked(validateUserPassword(password))
    if (answer.ok && answer.value) {
      await onRight()
      return {ok: true, value: undefined}
    }
    const error = answer.ok ? {statusCode: 403} : ((answer.error ?? {}) as PasswordErrorBody)
    setError(error, customMessage)
    return {ok: false, error, failure: answer.ok ? undefined : answer.failure}
  }

  return {...useServerAction(check), message, clearMessage: () => setError()}
}
