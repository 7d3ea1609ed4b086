import {useEffect, useEffectEvent} from 'react'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {requestClearErrorAction} from '@/store/requests/actions'
import {lastError} from '@/store/requests/selectors'
import {ErrorModalTypeEnum} from '@/store/requests/types'
import type {RootState} from '@/store/types'
import {GenericErrorModal} from './GenericErrorModal'
import {LockCardErrorModal} from './LockCardErrorModal'
import {useModal} from '../route-modal/useModal'

/** Nothing is drawn again for a newest failure that is silent. */
const lastToldError = (state: RootState) => {
  const failure = lastError(state)
  return failure?.modal ? failure : undefined
}

/** Opens the error modal that the newest failed request names. */
export const useGenericModals = () => {
  const dispatch = useAppDispatch()
  const failure = useAppSelector(lastToldError)
  const {openModal, closeModal} = useModal({name: 'ErrorModal'})

  const showFailure = useEffectEvent(() => {
    if (!failure) return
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
