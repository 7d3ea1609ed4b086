import {useState} from 'react'
import {DismissableModal} from '@/overlays/modal-contents/DismissableModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {validateUsersEmailExists} from '@/store/members/userService'

/** Asks whether an address has an account already. A silent caller shows its own message. */
export const useEmailTakenValidation = (email: string, isSilent = false) => {
  const {openModal} = useModalSlot()
  const [isLoading, setIsLoading] = useState(false)
  const [isEmailTaken, setIsEmailTaken] = useState(false)

  const handleEmailValidation = async () => {
    setIsLoading(true)
    const isTaken = await validateUsersEmailExists(email).catch(() => undefined)
    setIsLoading(false)
    // Without an answer the last one stands.
    if (isTaken === undefined) return
    setIsEmailTaken(isTaken)
    if (isTaken && !isSilent) {
      openModal({
        name: 'Email in use',
        component: <DismissableModal image="mailSentIconNew" body="This email is already in use." />,
      })
    }
  }
  return {isLoading, isEmailTaken, handleEmailValidation}
}
