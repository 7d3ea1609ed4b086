import {useEffect, useEffectEvent} from 'react'
import {useBeforeRemove} from '@/navigation/screen'
import {useModal} from '../route-modal/useModal'
import {ConfirmExitModal} from './ConfirmExitModal'

/** Asks before a screen with unsaved changes is left, while the guard is on. */
export const useConfirmExitModal = (isGuarded: boolean) => {
  const {openModal, closeModal} = useModal({name: 'ConfirmExitModal'})

  useBeforeRemove(({stop, proceed}) => {
    if (!isGuarded) return
    stop()
    openModal({component: <ConfirmExitModal closeModal={closeModal} onExit={proceed} />})
  })

  const withdrawQuestion = useEffectEvent(closeModal)
  useEffect(() => () => withdrawQuestion(), [isGuarded])
}
