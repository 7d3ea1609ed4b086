/*
 * Turns a submission's state into a message strip, with a spinner while work runs and a retry
 * button after a failure. Nothing is drawn before the first submit, when there is no state.
 */
import {View} from 'react-native'
import {Alert, ButtonWithLabel} from '../widgets'
import type {SubmissionState} from './startSubmission'
import type {Submission} from './useSubmission'

/**
 * The Record type makes the compiler demand a text for each state.
 */
const MESSAGES: Record<SubmissionState, string> = {
  creating: 'Sending your report',
  notCreated: 'Your report couldn’t be sent. What you wrote is still there.',
  attaching:
    'Uploading attachments in the background. Feel free to continue using the app. Dismissing this screen will not stop the uploads',
  notAttached: 'The attachments couldn’t be uploaded.',
  attached: 'Attachments uploaded',
  sent: 'Sent without attachments',
}

/** How far a service has got with the report, and another try where it failed. */
export const SubmissionProgress = ({submission: {state, retry}}: {submission: Submission}) => {
  if (!state) return null
  // Both failures can be retried; retry skips the text stage if that had succeeded.
  const hasFailed = state === 'notCreated' || state === 'notAttached'
  return (
    <>
      <Alert
        alert={MESSAGES[state]}
        variant={hasFailed ? 'brandDanger' : undefined}
        isLoading={state === 'creating' || state === 'attaching'}
      />
      {hasFailed && (
        <View style={{flexDirection: 'row'}}>
          <ButtonWithLabel onPress={retry}>Try again</ButtonWithLabel>
        </View>
      )}
    </>
  )
}
