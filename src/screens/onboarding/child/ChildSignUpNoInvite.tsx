/*
 * Tells a child without an invitation that a parent has to send one first, and offers the
 * configured website as the one button.
 */
import {Config} from '@/core/config/Config'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {openPage} from '@/platform/links/openPage'
import {ChildSignUpCard} from './ChildSignUpCard'

export const ChildSignUpNoInvite = () => (
  <ChildSignUpCard
    heading="Tell your parents about Zunto!"
    body="You can only use Zunto if you’ve been invited by your parent."
  >
    <ZuntoButton label="Go to Website" onPress={() => openPage(Config.ZUNTO_WEBSITE)} />
  </ChildSignUpCard>
)
