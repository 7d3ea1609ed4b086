import {useEffect, useEffectEvent} from 'react'
import {useModalSlot} from '../modal-slot/ModalContext'
import {ConfirmationModal} from './ConfirmationModal'

/** Nothing when the question was merely closed. */
type CheckAnswer = 'yes' | 'no' | undefined

interface QuestionProps {
  body: string
  onAnswer: (answer: CheckAnswer) => void
}

/** Closed by any other way, it is not answered. */
const JustCheckingModal = ({body, onAnswer}: QuestionProps) => {
  const close = useEffectEvent(() => onAnswer(undefined))
  useEffect(() => () => close(), [])
  return (
    <ConfirmationModal
      title="Just Checking"
      body={body}
      onSuccess={() => onAnswer('yes')}
      onRefusal={() => onAnswer('no')}
    />
  )
}

/** Asks before something is sent that may have been done already, and waits for the answer. */
export const useJustChecking = () => {
  const {openModal} = useModalSlot()
  return (body: string) =>
    new Promise<CheckAnswer>((onAnswer) =>
      openModal({
        name: 'Just checking',
        component: <JustCheckingModal body={body} onAnswer={onAnswer} />,
      }),
    )
}
