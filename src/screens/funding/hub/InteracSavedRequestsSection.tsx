/*
 * Lists the stored Interac request templates as cards, each with one button to repeat the request
 * and one to delete it. The section reads the templates from the store and spreads each into its
 * own card. Repeating sends nothing by itself: it opens the confirm screen with a ready payload.
 * Deleting runs a server action with the template's id.
 */
import {RequestButton} from '@/components/RequestButton'
import {ZuntoCard} from '@/components/ZuntoCard'
import {Box} from '@/design-system/components/Box'
import {Divider} from '@/design-system/components/Divider'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {navigate} from '@/navigation/navigation'
import {useAppSelector} from '@/store/hooks'
import {deleteInteracLoadRequestTemplate} from '@/store/interac/actions'
import {interacLoadRequestTemplatesState, selectInteracRecipientById} from '@/store/interac/selectors'
import type {InteracLoadRequestTemplate} from '@/store/interac/types'
import {useServerAction} from '@/store/requests/useServerAction'
import {RequestSummary} from '../interac/RequestSummary'

const SavedRequest = ({
  templateId,
  recipientId,
  requestAmount,
  notificationType,
}: InteracLoadRequestTemplate) => {
  // A template can outlive its recipient in the store. It then can't be repeated, as there is
  // nobody to ask, but it can still be deleted.
  const isKnown = useAppSelector((state) => selectInteracRecipientById(state, recipientId) !== undefined)
  const deletion = useServerAction(deleteInteracLoadRequestTemplate)

  // saveTemplate is false because this request is already saved, and repeating it must not add a
  // second copy. fromTemplate makes the confirm screen leave out its Edit button, since no form
  // lies behind it.
  const requestAgain = () =>
    navigate('AddFundsInteracConfirm', {
      createInteracLoadRequestPayload: {
        recipientId,
        amount: requestAmount,
        notificationType,
        saveTemplate: false,
      },
      fromTemplate: true,
    })

  return (
    <ZuntoCard mt={20} p={30} pt={0}>
      <RequestSummary recipientId={recipientId} amount={requestAmount} />
      <ZuntoButton mt={30} label="Request Again" disabled={!isKnown} onPress={requestAgain} />
      <RequestButton
        request={deletion}
        mt={10}
        theme="secondary"
        label="Delete Request"
        onPress={() => void deletion.run({templateId})}
      />
    </ZuntoCard>
  )
}

export const InteracSavedRequestsSection = () => {
  const saved = Object.values(useAppSelector(interacLoadRequestTemplatesState))
  // With no templates the heading and the divider go too, not just the cards.
  if (saved.length === 0) return null
  return (
    <Box>
      <Box height={40} justifyContent="center" mb={-20}>
        <Text variant="h3" accessibilityRole="header" textAlign="center">
          YOUR SAVED REQUESTS
        </Text>
      </Box>
      {saved.map((template) => (
        <SavedRequest key={template.templateId} {...template} />
      ))}
      <Divider mt={20} />
    </Box>
  )
}
