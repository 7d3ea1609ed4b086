/*
 * Holds back the removal of a guarded screen and opens a modal that asks whether to leave. Staying
 * just closes the modal; leaving closes it and then calls proceed, which lets the held navigation
 * go on. The question is also withdrawn when the guard changes or the screen unmounts.
 */
import {useEffect, useEffectEvent} from 'react'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Button} from '@/design-system/components/Button'
import {Text} from '@/design-system/components/Text'
import {useBeforeRemove} from '@/routing/screen'
import {useModal} from '../route-modal/useModal'
import {Modal} from './Modal'
import type {ConfirmExitModalProps} from './types'

const ConfirmExitModal = ({onExit, closeModal}: ConfirmExitModalProps) => {
  const {t} = useTranslation(['components', 'common'])
  // The question is taken off the routes before the held navigation goes on, so it isn't left
  // lying over the next screen.
  const leave = () => {
    closeModal()
    onExit?.()
  }
  return (
    <Modal.Card>
      <Text variant="body0-bold" accessibilityRole="header" textAlign="center">
        {t('confirmExitModal.title')}
      </Text>
      <Text variant="body1-book" textAlign="center" mt={20}>
        {t('confirmExitModal.main')}
      </Text>
      <Button mt={30} onPress={closeModal}>
        {t('common:back')}
      </Button>
      <Button mt={10} variant="secondary" onPress={leave}>
        {t('common:leave')}
      </Button>
    </Modal.Card>
  )
}

/** Asks before a screen with unsaved changes is left, while the guard is on. */
export const useConfirmExitModal = (isGuarded: boolean) => {
  const {openModal, closeModal} = useModal({name: 'ConfirmExitModal'})

  useBeforeRemove(({stop, proceed}) => {
    if (!isGuarded) return
    stop()
    openModal({component: <ConfirmExitModal closeModal={closeModal} onExit={proceed} />})
  })

  // An effect event, because useModal makes a new closeModal at each render; as a dependency it
  // would close the question on every redraw. With no question open, closing changes nothing.
  const withdrawQuestion = useEffectEvent(closeModal)
  useEffect(() => () => withdrawQuestion(), [isGuarded])
}
