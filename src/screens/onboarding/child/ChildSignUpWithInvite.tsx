/*
 * Tells an invited child how to go on: by the mailed link or, where the INVITE_CODE_FEATURE flag
 * is on, by a code as well.
 */
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {navigate} from '@/routing/navigation'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {ChildSignUpCard} from './ChildSignUpCard'

export const ChildSignUpWithInvite = () => {
  // With the flag off the card gets no children, so the page has text and no button.
  const hasInviteCodes = useFeatureFlag('INVITE_CODE_FEATURE')
  return hasInviteCodes ? (
    <ChildSignUpCard
      heading="Welcome"
      body="Use the link on your email invite to sign up or ask your parent for your invite code."
    >
      <ZuntoButton label="Use Invite Code" onPress={() => navigate('ChildSignUpInviteCode')} />
    </ChildSignUpCard>
  ) : (
    <ChildSignUpCard heading="Check your email" body="Click on the link to sign up for Zunto." />
  )
}
