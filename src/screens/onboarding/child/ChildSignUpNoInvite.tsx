import {Config} from '@/core/config/Config'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {links} from '@/platform/links'
import {ChildSignUpCard} from './ChildSignUpCard'

const openWebsite = () => void links.open(Config.ZUNTO_WEBSITE ?? '').catch(() => {})

export const ChildSignUpNoInvite = () => (
  <ChildSignUpCard
    heading="Tell your parents about Zunto!"
    body="You can only use Zunto if you’ve been invited by your parent."
  >
    <ZuntoButton label="Go to Website" onPress={openWebsite} />
  </ChildSignUpCard>
)
