/*
 * Offers sign-up with a government ID and sends the parent to the document check, unless the
 * OFI_DOWN flag is on. In that case a tap marks the person in the support chat and opens a
 * maintenance modal instead of navigating.
 */
import {SuccessCard} from '@/components/cards/SuccessCard'
import {navigate} from '@/navigation/navigation'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {supportChat} from '@/platform/supportChat'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'

/**
 * The spread comes first so that this title and body replace the general ones while the rest of
 * the content stays.
 */
const maintenance = (
  <ErrorModal
    {...defaultErrorContent.serviceUnavailable}
    title="Oops"
    body="It's not you, it's us. This service is currently unavailable due to maintenance. We'll notify you by email when we're back up! Sorry for the inconvenience."
  />
)

export const OFIOnboardingCard = () => {
  const isDown = useFeatureFlag('OFI_DOWN')
  const {openModal} = useModalSlot()

  const goOn = () => {
    if (!isDown) return navigate('IDVerificationScreen')
    // Not awaited, so the modal opens without waiting for the chat service.
    void supportChat.setAttribute('mitek_idv_waitlist', true)
    openModal({name: 'Oops', component: maintenance})
  }

  return (
    <SuccessCard
      iconSource="electronicIDVerification"
      title="Sign Up with your Government ID"
      paragraph="Use your Canadian driver's licence or passport to verify your identity."
      buttonProps={{label: 'Continue', accessibilityLabel: 'Continue with your Government ID', onPress: goOn}}
    />
  )
}
