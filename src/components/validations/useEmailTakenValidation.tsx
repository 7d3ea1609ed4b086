import {useState} from 'react'
import {DismissableModal} from '@/overlays/modal-contents/DismissableModal'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {usePageModal} from '@/overlays/modal-slot/usePageModal'
import {validateUsersEmailExists} from '@/store/members/userService'
import type {ServerActionState} from '@/store/requests/useServerAction'

/**
 * Asks whether an address has an account already. A button takes what this gives as its request: an address that is
 * taken, or that nobody could ask about, fails. A silent caller shows its own message.
 */
export const useEmailTakenValidation = (email: string, isSilent = false) => {
  const openModal = usePageModal()
  const [{status, asked}, setAnswer] = useState<{status: ServerActionState['status']; asked?: string}>({
    status: 'idle',
  })
  const [takenEmail, setTakenEmail] = useState<string>()

  const tell = (isTaken: boolean) => {
    const {uhoh} = defaultErrorContent
    if (isSilent) return
    if (isTaken)
      openModal({
        name: 'Email in use',
        component: <DismissableModal image="mailTaken" body="This email is already in use." />,
      })
    else openModal({name: uhoh.title, component: <ErrorModal {...uhoh} />})
  }

  const handleEmailValidation = async () => {
    // The line may bring an earlier address's answer after this one has been asked about.
    const answer = (result: ServerActionState['status']) =>
      setAnswer((latest) => (latest.asked === email ? {status: result, asked: email} : latest))
    setAnswer({status: 'running', asked: email})
    try {
      const isTaken = await validateUsersEmailExists(email)
      setTakenEmail((taken) => (isTaken ? email : taken === email ? undefined : taken))
      answer(isTaken ? 'failed' : 'succeeded')
      if (isTaken) tell(true)
      return {ok: !isTaken}
    } catch {
      answer('failed')
      tell(false)
      return {ok: false}
    }
  }

  // An answer about the address before the last change says nothing about this one.
  const validStatus = status === 'succeeded' && asked !== email ? 'failed' : status
  return {
    status: validStatus,
    isLoading: validStatus === 'running',
    isFailed: validStatus === 'failed',
    isEmailTaken: takenEmail === email,
    handleEmailValidation,
  }
}
