import {useEffect, useState} from 'react'
import {getAppConfig} from '@/store/appConfig/actions'
import {useAppDispatch} from '@/store/hooks'

/** A server that never answers counts as one that failed. */
const LONGEST_WAIT = 10_000

/** Asks for the server's configuration at the start. Gives whether that has ended, well or badly. */
export const useServerConfiguration = () => {
  const dispatch = useAppDispatch()
  const [hasEnded, setHasEnded] = useState(false)

  useEffect(() => {
    const end = () => setHasEnded(true)
    const timer = setTimeout(end, LONGEST_WAIT)
    void dispatch(getAppConfig()).then(end)
    return () => clearTimeout(timer)
  }, [dispatch])

  return hasEnded
}
