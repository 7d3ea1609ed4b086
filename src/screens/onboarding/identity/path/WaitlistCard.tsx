/*
 * Puts a parent whose bank isn't supported on the waitlist. A tap sends one request, whose outcome
 * first sets the button state and then, if the screen is still shown, leads to WaitlistSuccess or
 * an error modal. The modal is left out when a sign-out happened during the request.
 */
import {useState} from 'react'
import {SuccessCard} from '@/components/cards/SuccessCard'
import {navigate} from '@/navigation/navigation'
import {useIsStillShown} from '@/navigation/screen'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {countSignOuts} from '@/store/http/tokens'
import {addUserToWaitlist} from '@/store/members/userService'

const {uhoh} = defaultErrorContent

export const WaitlistCard = () => {
  const {openModal} = useModalSlot()
  const isStillShown = useIsStillShown()
  const [state, setState] = useState<'idle' | 'loading' | 'failed'>('idle')

  const join = async () => {
    // Taken before the request, so that comparing it afterwards reveals a sign-out in between:
    // with 2 before and 3 after, a failure shows on the button without a modal.
    const signOutsBefore = countSignOuts()
    setState('loading')
    // A rejection counts as false, like a refusal, so loading ends in both cases.
    const hasJoined = await addUserToWaitlist().catch(() => false)
    setState(hasJoined ? 'idle' : 'failed')
    if (!isStillShown()) return
    if (hasJoined) navigate('WaitlistSuccess')
    else if (countSignOuts() === signOutsBefore)
      openModal({name: uhoh.title, component: <ErrorModal {...uhoh} />})
  }

  return (
    <SuccessCard
      title="Other Financial Institutions"
      paragraph={
        "This app is currently only available to VQL clients. Add your email and we'll notify you as soon as Zunto is available for your bank.\n\n    By joining the waitlist, you agree to receiving early access information, exclusive offers and marketing messages from Zunto."
      }
      buttonProps={{
        label: 'Join Waitlist',
        isLoading: state === 'loading',
        isFailed: state === 'failed',
        onPress: () => void join(),
      }}
    />
  )
}
