/*
 * Gives back an async function that shows the loader, awaits the logout, hides the loader and only
 * then resets to sign-in.
 */
import {useZLoader} from '@/overlays/loader'
import {logoutUser} from '@/store/session/actions'
import {useAppDispatch} from '@/store/hooks'
import {resetToSignIn} from '../navigation'

/** Leaving the sign-up half-way signs out first. */
export const useLeaveSignUp = () => {
  const dispatch = useAppDispatch()
  const {setIsLoading} = useZLoader()
  return async () => {
    setIsLoading(true)
    await dispatch(logoutUser())
    setIsLoading(false)
    resetToSignIn({overrideOnBlur: true})
  }
}
