import {apiClient} from '../http/client'

/**
 * Whether this is the signed-in member's password. A refusal is thrown with the back end's answer, which counts the
 * wrong ones: `setError(bodyOf(failure))` of `usePasswordErrorMessage` tells of it.
 */
export const validateUserPassword = async (password: string) => {
  const {data} = await apiClient.post<{accessToken?: string} | undefined>('/users/validate-password', {
    password,
  })
  return !!data?.accessToken
}
