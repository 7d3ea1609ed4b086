/*
 * Opens the bank's sign-in sheet from a button and lists how each visit ended. A closing comes
 * either from the sheet itself or from a page address that means success, and both go through one
 * function that hides the sheet and notes the reason.
 */
import {useState} from 'react'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {story, textKnob, type StoryGroup} from '@/component-catalogue/story'
import type {PageChange} from '@/platform/webView'
import {AuthWebViewModal} from './AuthWebViewModal'

/** Closes as the funding flow does: on the page that the bank returns to. */
const BankSignIn = ({authURL}: {authURL: string}) => {
  const [isVisible, setVisible] = useState(false)
  const [closings, setClosings] = useState<string[]>([])
  const close = (why: string) => {
    setVisible(false)
    // Built from the previous list, so two closings in one batch are both kept.
    setClosings((before) => [...before, why])
  }
  // A report with a navigationType is passed over, even on the right address; one without it
  // closes the sheet.
  const followPage = async ({url, navigationType}: PageChange) => {
    if (url.includes('vql-login') && !navigationType) close('signed in')
  }
  return (
    <Box p={20} gap={20}>
      <ZuntoButton label="Sign in to your bank" onPress={() => setVisible(true)} />
      <Text variant="body1-book" textAlign="center">
        Closed: {closings.join(', ') || 'never'}
      </Text>
      <AuthWebViewModal
        authURL={authURL}
        isVisible={isVisible}
        toggleAuthWebViewModal={() => close('by itself')}
        onNavigationChange={followPage}
      />
    </Box>
  )
}

export const authWebViewModalStories: StoryGroup = {
  kind: 'AuthWebViewModal',
  stories: [story('bank sign-in', BankSignIn, {authURL: textKnob('authURL')})],
}
