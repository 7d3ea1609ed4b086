/*
 * Confirms that an invitation was cancelled and offers two ways on, home or a new invitation. The
 * name comes with the screen's parameters and not from the store, so the text doesn't depend on
 * the member still being there. The second button resets the navigation to InviteAChild, so that
 * this screen isn't left behind it.
 */
import {ScrollView} from '@/components/containers'
import {Box} from '@/design-system/components/Box'
import {Card} from '@/design-system/components/Card'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {reset} from '@/routing/navigation'
import {useScreenParams} from '@/routing/screen'
import {goHome} from './goHome'

export const InvitationCancelled = () => {
  const {name} = useScreenParams('InvitationCancelled')
  return (
    <ScrollView>
      <Card alignItems="center">
        <Image source="mailSentIconNew" width={100} height={100} />
        <Text variant="body1-book" textAlign="center" my={30}>
          Your invitation to <Text variant="body1-bold">{name}</Text> has been cancelled.
        </Text>
        <Box width="100%" gap={10}>
          <ZuntoButton label="Back to Home" onPress={goHome} />
          <ZuntoButton
            theme="secondary"
            label="Send New Invitation"
            onPress={() => reset({name: 'InviteAChild'})}
          />
        </Box>
      </Card>
    </ScrollView>
  )
}
