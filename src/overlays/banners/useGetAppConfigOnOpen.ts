import {useReturnToApp} from '@/core/hooks/useReturnToApp'
import {getAppConfig} from '@/store/appConfig/actions'
import {useAppDispatch} from '@/store/hooks'

/** Fetches the server's configuration again at every return to the application. */
export const useGetAppConfigOnOpen = (onFetched: () => void) => {
  const dispatch = useAppDispatch()
  useReturnToApp(() => void dispatch(getAppConfig()).then(onFetched))
}
