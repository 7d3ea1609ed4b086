import {resetToSignIn} from '@/routing/navigation'
import type {ParamsOf} from '@/routing/routes'
import {useZLoader} from '@/overlays/loader/ZLoaderContext'
import {useAppDispatch} from '@/store/hooks'
import {logOut} from '@/store/session/logOut'

/** Signs out behind the blocking loader and leads to the sign-in screen. */
export const useLogout = () => {
  const dispatch = useAppDispatch()
  const {setIsLoading} = useZLoader()
  const logout = async (params?: ParamsOf<'SignIn'>) => {
    setIsLoading(true)
    await dispatch(logOut())
    setIsLoading(false)
    resetToSignIn(params)
  }
  return {logout}
}

/** The way out of identity verification. */
export const useIDVExit = () => {
  const {logout} = useLogout()
  return {logoutAndExit: () => logout({overrideOnBlur: true})}
}
