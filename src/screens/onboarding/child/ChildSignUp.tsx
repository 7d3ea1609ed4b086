/*
 * Asks a child whether a parent's invitation has come and sends the two answers to different
 * screens, leaving the layout to the shared card.
 */
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {navigate} from '@/routing/navigation'
import {ChildSignUpCard} from './ChildSignUpCard'

export const ChildSignUp = () => (
  <ChildSignUpCard heading="Welcome" body="Did you receive an invitation from your parent to join Zunto?">
    <ZuntoButton label="Yes" onPress={() => navigate('ChildSignUpWithInvite')} />
    <ZuntoButton theme="secondary" label="No" onPress={() => navigate('ChildSignUpNoInvite')} />
  </ChildSignUpCard>
)
