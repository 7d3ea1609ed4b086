/*
 * Sends a report to Slack in two stages that useSubmission drives. create joins the channel, posts
 * the message and returns its ts and channel; attach then receives that pair together with the
 * files. The caller gets a submit function and a confirmation block that stays absent until the
 * submission has a state.
 */
import {View} from 'react-native'
import type {Client} from '../integration/client'
import {SubmissionProgress} from '../submission/SubmissionProgress'
import {useSubmission} from '../submission/useSubmission'
import {Typography} from '../widgets'
import {postSlackConversationJoin, postSlackFile, postSlackMessage} from './slackApi'

interface Posted {
  ts: string
  channel: string
}

/** Posts the report as a message, and its files into the message's thread. */
export const useSlackSubmission = (client?: Client) => {
  const requireClient = () => {
    if (!client) throw new Error('The chat workspace is not set up')
    return client
  }
  const submission = useSubmission<Posted>({
    // Being async matters: the throw from requireClient becomes a rejection, which the catch in
    // startSubmission relies on.
    create: async ({title = '', description = '', slackChannel: channel = ''}) => {
      await postSlackConversationJoin(requireClient(), {channelId: channel})
      const {ts} = await postSlackMessage(requireClient(), {title, description, channel})
      if (!ts) throw new Error('The chat workspace posted no message')
      return {ts, channel}
    },
    attach: (posted, filesToUpload) => postSlackFile(requireClient(), {...posted, filesToUpload}),
  })
  return {
    submitToSlack: submission.submit,
    slackConfirmation: submission.state && (
      <View style={{alignItems: 'center'}}>
        <Typography variant="h5">Slack</Typography>
        {submission.created && <Typography>message sent</Typography>}
        <SubmissionProgress submission={submission} />
      </View>
    ),
  }
}
