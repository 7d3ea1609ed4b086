import type {ReactElement} from 'react'
import {uhOhModal} from '@/overlays/modal-contents/uhOhModal'
import {useZLoader} from '@/overlays/loader/ZLoaderContext'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {LONGEST_STAY} from '@/routing/longestStay'
import {useAppDispatch} from '@/store/hooks'
import {countSignOuts} from '@/store/http/tokens'
import type {Outcome} from '@/store/requests/serverAction'
import type {AppThunk} from '@/store/types'

interface Step {
  name: string
  component: ReactElement
}

interface ConfirmedAction {
  /** Draws the question; its yes runs the action. */
  ask: (onYes: () => void) => Step
  action: () => AppThunk<Promise<Outcome<unknown>>>
  /** Runs only when the action has succeeded, before `done` is shown. */
  onDone?: () => void
  /** Shown only when the action has succeeded. */
  done?: Step
  /** Tells why it failed; without it, a stock modal says that it did. */
  onRefused?: (error: unknown, failure: unknown) => void
}

/** Nothing, when people have waited for long enough. */
const inTime = <Value,>(answer: Promise<Value>) =>
  new Promise<Value | undefined>((resolve, reject) => {
    const timer = setTimeout(() => resolve(undefined), LONGEST_STAY)
    answer.then(resolve, reject).finally(() => clearTimeout(timer))
  })

/** Question, blocking loader, request, result: the way of everything that a parent confirms on a child's card. */
export const useConfirmedAction = () => {
  const dispatch = useAppDispatch()
  const {openModal} = useModalSlot()
  const {setIsLoading} = useZLoader()

  const tell = () => openModal(uhOhModal)
  return ({ask, action, onDone, done, onRefused = tell}: ConfirmedAction) => {
    let hasStarted = false
    const run = async () => {
      // Two quick touches can both reach the button before it goes.
      if (hasStarted) return
      hasStarted = true
      setIsLoading(true)
      const signOutsBefore = countSignOuts()
      const outcome = await inTime(dispatch(action()))
      setIsLoading(false)
      // Whoever was signed out meanwhile hears no more of it.
      if (countSignOuts() !== signOutsBefore) return
      // The answer, when it comes, finds people at something else, and shows in what the store holds.
      if (!outcome) return tell()
      if (!outcome.ok) return onRefused(outcome.error, outcome.failure)
      onDone?.()
      if (done) openModal(done)
    }
    openModal(ask(() => void run()))
  }
}
