import {useEffect, useEffectEvent} from 'react'
import {cancelQuestions} from '@/platform/questions'
import {useAppSelector} from '@/store/hooks'
import {getCurrentUserMemberId} from '@/store/members/selectors'
import {useMessageBubble} from './message-bubble/MessageBubbleContext'
import {useModalSlot} from './modal-slot/ModalContext'

/** What lies open above the screens belongs to the member, who may have been signed out by the back end. */
export const useClosedAtSignOut = () => {
  const isSignedIn = useAppSelector((state) => getCurrentUserMemberId(state) !== '')
  const {isModalOpen, closeModal} = useModalSlot()
  const {closeMessageBubble} = useMessageBubble()

  const close = useEffectEvent(() => {
    if (isModalOpen) closeModal({overridInteractionManager: true})
    closeMessageBubble()
    cancelQuestions()
  })
  useEffect(() => {
    if (isSignedIn) return () => close()
  }, [isSignedIn])
}
