import {useState, type ReactElement} from 'react'
import {uhOhModal} from '@/overlays/modal-contents/uhOhModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {useIsStillShown} from '@/routing/screen'
import {useAppDispatch} from '@/store/hooks'
import type {Outcome} from '@/store/requests/serverAction'
import type {AppThunk} from '@/store/types'
import {useCoveredPage} from './useCoveredPage'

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

/** Question, blocking loader, request, result: the way of everything that a parent confirms on a child's card. */
export const useConfirmedAction = () => {
  const dispatch = useAppDispatch()
  const {openModal} = useModalSlot()
  const isStillShown = useIsStillShown()
  const [isLoading, setLoading] = useState(false)
  const letGo = useCoveredPage({isLoading})

  const tell = () => openModal(uhOhModal)
  return ({ask, action, onDone, done, onRefused = tell}: ConfirmedAction) => {
    let hasStarted = false
    const run = async () => {
      // Two quick touches can both reach the button before it goes.
      if (hasStarted) return
      hasStarted = true
      setLoading(true)
      const outcome = await dispatch(action())
      setLoading(false)
      letGo()
      if (!isStillShown()) return
      if (!outcome.ok) return onRefused(outcome.error, outcome.failure)
      onDone?.()
      if (done) openModal(done)
    }
    openModal(ask(() => void run()))
  }
}
