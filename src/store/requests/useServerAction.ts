import {useEffect, useRef, useState} from 'react'
import {useAppDispatch} from '../hooks'
import type {AppThunk} from '../types'
import type {Outcome} from './serverAction'

type Status = 'idle' | 'running' | 'succeeded' | 'failed'

/** How the last request of one button or flow stands. */
export interface ServerActionState {
  status: Status
  /** The body of the refusal. */
  error?: unknown
  /** What `fateOf` reads. */
  failure?: unknown
  isLoading: boolean
  isFailed: boolean
  /** There until the request has gone out: sees to it that it won't, and tells whether it still could. */
  callOff?: () => boolean
  /** What people read who leave before it has ended. */
  unknownEnd?: string
}

/**
 * Runs a server action for a button or a flow and keeps how that very request ended, whatever other requests do or
 * whoever clears errors meanwhile. A second press while it runs sends nothing.
 */
export const useServerAction = <Args extends unknown[], Value>(
  creator: (...args: Args) => AppThunk<Promise<Outcome<Value>>>,
) => {
  const dispatch = useAppDispatch()
  const [state, setState] = useState<Pick<ServerActionState, 'status' | 'error' | 'failure'>>({
    status: 'idle',
  })
  const running = useRef<Promise<Outcome<Value>> | undefined>(undefined)
  const isMounted = useRef(true)

  useEffect(() => {
    isMounted.current = true
    return () => {
      isMounted.current = false
    }
  }, [])

  const run = (...args: Args) => {
    if (running.current) return running.current
    setState({status: 'running'})
    const request = dispatch(creator(...args)).then((outcome) => {
      running.current = undefined
      if (isMounted.current) setState(outcome.ok ? {status: 'succeeded'} : {...outcome, status: 'failed'})
      return outcome
    })
    running.current = request
    return request
  }

  return {
    run,
    reset: () => setState({status: 'idle'}),
    status: state.status,
    error: state.error,
    failure: state.failure,
    isLoading: state.status === 'running',
    isFailed: state.status === 'failed',
  }
}
