import {apiClient} from '../http/client'
import {statusOf} from '../http/RequestFailure'

/**
 * Whether this is the signed-in member's password. A refusal is thrown with the back end's answer, which counts the
 * wrong ones; `usePasswordCheck` tells of it.
 */
export const validateUserPassword = async (password: string) => {
  const {data} = await apiClient.post<{accessToken?: string} | undefined>('/users/validate-password', {
    password,
  })
  return !!data?.accessToken
}

/** The same for whoever only wants to know. Fails when that can't be found out. */
export const isPassword = async (password: string) => {
  try {
    return await validateUserPassword(password)
  } catch (failure) {
    if (statusOf(failure) === 403) return false
    throw failure
  }
}
