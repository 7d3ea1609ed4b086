/*
 * Offers sign-up through the bank. The hook runs the whole sign-in and supplies the button's
 * loading and failed states; the card must also draw VQLAuthModal, the sheet that belongs to that
 * sign-in.
 */
import {SuccessCard} from '@/components/cards/SuccessCard'
import {useVQLLoginIDVModal} from '../useVQLLoginIDVModal'

export const VQLOnboardingCard = () => {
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
          onPress: () => void handleNavigateToVQLLoginWebView(),
        }}
      />
      {VQLAuthModal}
    </>
  )
}
