/*
 * Offers the two ways of adding money, by Interac request or from a VQL account, with the saved
 * Interac requests between them. The sections only navigate; creating a request or moving money
 * happens on the screens they open. Saved requests and their recipients come from the store, and
 * pulling the list down loads them again. If an earlier load had left errors by the time the
 * screen opened, that is passed to the loading hook as well.
 */
import {useState, type ReactNode} from 'react'
import {ScrollView, StyleSheet} from 'react-native'
import {RequestButton} from '@/components/RequestButton'
import {Box} from '@/design-system/components/Box'
import {Card} from '@/design-system/components/Card'
import {Divider} from '@/design-system/components/Divider'
import {Image, type ImageName} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {navigate} from '@/routing/navigation'
import {PullToRefresh} from '@/platform/refresh'
import {useAppSelector} from '@/store/hooks'
import {
  deleteInteracLoadRequestTemplate,
  getInteracLoadRequests,
  getInteracLoadRequestTemplates,
  getInteracRecipients,
} from '@/store/interac/actions'
import {
  interacLoadRequestTemplatesState,
  selectInteracRecipientById,
  selectInteracLoading,
  selectInteracLoadRequestTemplatesErrored,
  selectInteracRecipientsErrored,
} from '@/store/interac/selectors'
import type {InteracLoadRequestTemplate} from '@/store/interac/types'
import {useLoadOnOpen} from '@/store/requests/useLoadOnOpen'
import {useServerAction} from '@/store/requests/useServerAction'
import type {AppThunk, RootState} from '@/store/types'
import {Italic} from '../emphasis'
import {RequestSummary} from '../interac/RequestSummary'

/**
 * Pressing Request Again sends the template's own values to the confirmation screen and skips the
 * form. It passes saveTemplate as false because the template already exists, and fromTemplate
 * tells the next screen where the values came from.
 */
const SavedRequest = ({
  templateId,
  recipientId,
  requestAmount,
  notificationType,
}: InteracLoadRequestTemplate) => {
  // A template holds only the recipient's id, so the request can't be repeated while that
  // recipient is absent from the store. Deleting stays possible, as it needs just the template's
  // id.
  const isKnown = useAppSelector((state) => selectInteracRecipientById(state, recipientId) !== undefined)
  // Called inside each card, so every saved request has its own deletion and its button follows
  // that one alone.
  const deletion = useServerAction(deleteInteracLoadRequestTemplate)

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
    <Card mt={20} pt={0}>
      <RequestSummary recipientId={recipientId} amount={requestAmount} />
      <ZuntoButton mt={30} label="Request Again" disabled={!isKnown} onPress={requestAgain} />
      <RequestButton
        request={deletion}
        mt={10}
        theme="secondary"
        label="Delete Request"
        onPress={() => void deletion.run({templateId})}
      />
    </Card>
  )
}

/**
 * Renders nothing without templates, so the heading and divider don't stand around an empty list.
 */
const InteracSavedRequestsSection = () => {
  // The store keeps templates as an object, hence the conversion to a list. A deleted template's
  // card goes once its entry leaves the store.
  const saved = Object.values(useAppSelector(interacLoadRequestTemplatesState))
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

interface WayToAddFundsProps {
  picture: ImageName
  /**
   * May hold markup, such as a partly italic brand name, which is why the plain name below is
   * passed separately.
   */
  title: ReactNode
  /** What a screen reader calls the way on. */
  name: string
  onContinue: () => void
  children: ReactNode
}

/**
 * Both buttons read "Continue", so the name is given as an accessibility hint to tell them apart
 * without the surrounding card.
 */
const WayToAddFunds = ({picture, title, name, onContinue, children}: WayToAddFundsProps) => (
  <Card alignItems="center">
    <Image source={picture} width={100} height={100} />
    <Box mt={30} minHeight={40}>
      <Text variant="h2" accessibilityRole="header" textAlign="center">
        {title}
      </Text>
    </Box>
    <Text variant="body1-book" color="textHighEmphasis87" textAlign="center" mb={30}>
      {children}
    </Text>
    <ZuntoButton label="Continue" accessibilityHint={name} onPress={onContinue} />
  </Card>
)

/**
 * The name repeats the title as plain text because the title itself is made of elements.
 */
const AddFundsInteracSection = () => (
  <WayToAddFunds
    picture="interac"
    name="Interac e-Transfer"
    title={
      <>
        <Italic>Interac</Italic> e-Transfer
      </>
    }
    onContinue={() => navigate('AddFundsInterac')}
  >
    Add funds to your Zunto Wallet using the <Italic>Interac</Italic> e-Transfer Request Money feature.
  </WayToAddFunds>
)

const AddFundsVQLSection = () => (
  <WayToAddFunds
    picture="vqlLogo"
    name="VQL Online Banking"
    title="VQL Online Banking"
    onContinue={() => navigate('AddFunds')}
  >
    Add funds from your VQL personal chequing account or VQL credit card.
  </WayToAddFunds>
)

/**
 * Starts the three loads together, since none needs another's result. The outer function takes no
 * arguments and returns the thunk, the form useLoadOnOpen is given it in. The promise settles with
 * all three, or rejects as soon as one does.
 */
const loadRequests = () => (dispatch: Parameters<AppThunk>[0]) =>
  Promise.all([
    dispatch(getInteracLoadRequestTemplates()),
    dispatch(getInteracLoadRequests()),
    dispatch(getInteracRecipients()),
  ])

/**
 * Counts errors of templates and recipients, the two things a saved card is built from; errors of
 * the load requests themselves aren't looked at.
 */
const selectHasGaps = (state: RootState) =>
  selectInteracLoadRequestTemplatesErrored(state).length > 0 ||
  selectInteracRecipientsErrored(state).length > 0

/** The ways of adding money to the wallet, with the requests that can be repeated at a press. */
export const AddFundsLandingScreen = () => {
  // Drives the pull-down spinner from the store's Interac loading state, so it can also show for
  // loads that weren't started by pulling.
  const refreshing = useAppSelector(selectInteracLoading)
  // State keeps only its initial value, so this remembers whether there were gaps at the first
  // render. The selector still runs on each render, but its later answers are ignored; otherwise
  // the first argument of useLoadOnOpen would change while the screen is open, as errors come and
  // go.
  const [hadGaps] = useState(useAppSelector(selectHasGaps))
  const {reload} = useLoadOnOpen(hadGaps ? 'requests' : '', loadRequests)

  return (
    <ScrollView
      contentContainerStyle={styles.content}
      refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={() => void reload()} />}
    >
      <AddFundsInteracSection />
      <InteracSavedRequestsSection />
      <AddFundsVQLSection />
    </ScrollView>
  )
}

/**
 * The gap sets the space between sections; a section that renders nothing adds none.
 */
const styles = StyleSheet.create({
  content: {padding: 20, gap: 20},
})
