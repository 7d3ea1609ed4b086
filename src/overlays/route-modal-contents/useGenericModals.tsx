import {useEffect, useEffectEvent} from 'react'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {requestClearErrorAction} from '@/store/requests/actions'
import {lastError} from '@/store/requests/selectors'
import {ErrorModalTypeEnum, type RequestAction} from '@/store/requests/types'
import type {RootState} from '@/store/types'
import {GenericErrorModal} from './GenericErrorModal'
import {LockCardErrorModal} from './LockCardErrorModal'
import {useModal} from '../route-modal/useModal'

/** Nothing is drawn again for a newest failure that is silent. */
const lastToldError = (state: RootState) => {
  const failure = lastError(state)
  return failure?.modal ? failure : undefined
}

/** A failure stays on record, and is the newest again when a later one goes. */
const told = new WeakSet<RequestAction>()

/** Opens the error modal that the newest failed request names, once for each failure. */
export const useGenericModals = () => {
  const dispatch = useAppDispatch()
  const failure = useAppSelector(lastToldError)
  const {openModal, closeModal} = useModal({name: 'ErrorModal'})

  const showFailure = useEffectEvent(() => {
    if (!failure || told.has(failure)) return
    told.add(failure)
    const {modal, requestId} = failure
    const clearRequestError = () => dispatch(requestClearErrorAction(requestId))
    openModal({
      component:
        modal === ErrorModalTypeEnum.LOCK_CARD_ERROR_MODAL ? (
          <LockCardErrorModal closeModal={closeModal} clearRequestError={clearRequestError} />
        ) : (
          <GenericErrorModal closeModal={closeModal} />
        ),
    })
  })
  useEffect(() => showFailure(), [failure])
}
