/*
 * Gives the invited child's email, at once when it came with the invitation and otherwise after
 * asking the server, with the loader on meanwhile. A failed read opens a static error modal whose
 * button leads to sign-in.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {resetToSignIn} from '@/navigation/navigation'
import {useZLoader} from '@/overlays/loader/ZLoaderContext'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {getErrorModalProps} from '@/screens/family/invitations/getErrorModalProps'
import {bodyOf} from '@/store/http/RequestFailure'
import {getInvitedChildEmail} from '@/store/members/userService'

/** The address that was invited. The mailed link doesn't say it, so it is asked for; without one nothing goes on. */
export const useFetchChildEmail = (memberId: string, initialEmail = '') => {
  const [email, setEmail] = useState(initialEmail)
  const {setIsLoading} = useZLoader()
  const {openModal} = useModalSlot()

  const block = useEffectEvent(setIsLoading)
  const explain = useEffectEvent((failure: unknown) => {
    const content = getErrorModalProps(bodyOf(failure))
    const button = {...content.button, onPress: () => resetToSignIn()}
    openModal({
      name: content.title,
      component: <ErrorModal {...content} button={button} />,
      config: {isStatic: true},
    })
  })

  useEffect(() => {
    if (initialEmail) return
    let isHere = true
    // Runs both when the request settles and on cleanup. Whichever is first switches the loader
    // off and clears isHere, so the later one can't switch off a loader that was turned on for
    // something else since.
    const end = () => {
      if (isHere) block(false)
      isHere = false
    }
    block(true)
    getInvitedChildEmail(memberId)
      .then(setEmail)
      .catch((failure) => isHere && explain(failure))
      .finally(end)
    return end
  }, [initialEmail, memberId])

  return email
}
