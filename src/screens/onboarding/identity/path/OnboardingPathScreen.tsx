/*
 * Shows the ways a parent can prove who they are. The VQL card is there in either case, and the
 * IDV_FEATURE flag decides whether the second card takes a government ID or a place on the
 * waitlist. The bank path runs through the shared sign-in hook, the document path goes straight to
 * its screen or to a maintenance modal, and the waitlist path sends a request first. The bank and
 * waitlist cards keep separate button states, so a failure on one leaves the other as it was.
 */
import {useState} from 'react'
import {ScrollView} from 'react-native'
import {SuccessCard} from '@/components/cards/SuccessCard'
import {navigate} from '@/routing/navigation'
import {useIsStillShown} from '@/routing/screen'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {supportChat} from '@/platform/supportChat'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {addUserToWaitlist} from '@/store/members/userService'
import {useVQLLoginIDVModal} from '../useVQLLoginIDVModal'

/**
 * Built once at module level, as nothing in it depends on props or state.
 */
const maintenance = (
  <ErrorModal
    {...defaultErrorContent.serviceUnavailable}
    title="Oops"
    body="It's not you, it's us. This service is currently unavailable due to maintenance. We'll notify you by email when we're back up! Sorry for the inconvenience."
  />
)

const OFIOnboardingCard = () => {
  const isDown = useFeatureFlag('OFI_DOWN')
  const {openModal} = useModalSlot()

  const goOn = () => {
    // With the flag off the handler ends here, so the chat attribute is set just for people who
    // tap during maintenance.
    if (!isDown) return navigate('IDVerificationScreen')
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

const VQLOnboardingCard = () => {
  const {isLoading, isFailed, VQLAuthModal, handleNavigateToVQLLoginWebView} = useVQLLoginIDVModal()
  return (
    <>
      <SuccessCard
        iconSource="vqlLogo"
        title="Sign Up with VQL"
        paragraph="Use your existing VQL Online Banking credentials to continue opening your account."
        buttonProps={{
          label: 'Continue',
          accessibilityLabel: 'Continue with VQL',
          isLoading,
          isFailed,
          // The hook ignores a tap while a sign-in is loading and turns failures into a modal, so
          // the promise can be dropped here.
          onPress: () => void handleNavigateToVQLLoginWebView(),
        }}
      />
      {VQLAuthModal}
    </>
  )
}

const {uhoh} = defaultErrorContent

const WaitlistCard = () => {
  const {openModal} = useModalSlot()
  const isStillShown = useIsStillShown()
  const [state, setState] = useState<'idle' | 'loading' | 'failed'>('idle')

  const join = async () => {
    setState('loading')
    // Turning a rejection into false gives an error and a refusal the same path, and the loading
    // state ends either way.
    const hasJoined = await addUserToWaitlist().catch(() => false)
    setState(hasJoined ? 'idle' : 'failed')
    // The request may outlast the screen; without this, a late answer would navigate or open a
    // modal over whatever the person has moved on to.
    if (!isStillShown()) return
    if (hasJoined) navigate('WaitlistSuccess')
    else openModal({name: uhoh.title, component: <ErrorModal {...uhoh} />})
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

/** The roads to a proved identity. */
export const OnboardingPathScreen = () => {
  const takesDocuments = useFeatureFlag('IDV_FEATURE')
  return (
    <ScrollView contentContainerStyle={{padding: 10}}>
      <VQLOnboardingCard />
      {takesDocuments ? <OFIOnboardingCard /> : <WaitlistCard />}
    </ScrollView>
  )
}
