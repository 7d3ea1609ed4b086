/*
 * Builds the Slack section of the report form and sends the finished report there. The settings
 * from the global props become a client, which serves both the channel list and the submission.
 * The form's slackSwitch value decides whether the channel selector appears and whether a submit
 * function is handed out. On submit the channel is joined first, then the message is posted, and
 * its ts and channel carry over to the file upload.
 */
import {View} from 'react-native'
import {Fragment, useMemo} from 'react'
import {useGlobalProps} from '../GlobalProps'
import type {Client} from '../integration/client'
import {FieldSelector} from '../integration/FieldSelector'
import {useAnswer} from '../integration/useAnswer'
import {useIntegrationSwitch} from '../integration/useIntegrationSwitch'
import {SubmissionProgress} from '../submission/SubmissionProgress'
import {useReportField} from '../submission/useReportField'
import {useSubmission} from '../submission/useSubmission'
import {Typography} from '../widgets'
import {
  postSlackConversationJoin,
  postSlackFile,
  postSlackMessage,
  initSlackApi,
  postSlackConversationsList,
} from './slackApi'

/** The items of the chat workspace's section. */
enum SlackComponents {
  /**
   * These strings are also what the order setting lists, and their sequence here is the default
   * layout.
   */
  SlackSwitch = 'slack_switch',
  SlackChannelsSelector = 'slack_channels_selector',
}

interface Posted {
  ts: string
  channel: string
}

/** Posts the report as a message, and its files into the message's thread. */
const useSlackSubmission = (client?: Client) => {
  // Checked inside the calls, so a missing client fails the submission instead of the render.
  const requireClient = () => {
    if (!client) throw new Error('The chat workspace is not set up')
    return client
  }
  const submission = useSubmission<Posted>({
    create: async ({title = '', description = '', slackChannel: channel = ''}) => {
      await postSlackConversationJoin(requireClient(), {channelId: channel})
      const {ts} = await postSlackMessage(requireClient(), {title, description, channel})
      // Without a ts the files would have no message to hang on, so the attempt counts as not
      // created.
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

/** The chat workspace's part of a report: its settings, and the message that it posts. */
export const useSlackIntegration = () => {
  const {slack} = useGlobalProps()
  // Undefined without Slack settings; otherwise the same client until the settings object itself
  // changes.
  const client = useMemo(() => slack && initSlackApi(slack), [slack])
  const slackSwitch = useIntegrationSwitch({
    label: 'Enable slack integration',
    field: 'slackSwitch',
    storedAs: 'FEEDBACK_REPORTER_SLACK_SWITCH',
    isConfigured: !!client,
  })
  const isEnabled = !!useReportField('slackSwitch').value
  const {data} = useAnswer(client, postSlackConversationsList)
  const {submitToSlack, slackConfirmation} = useSlackSubmission(client)

  // A channel {id: 'C1', name: 'general'} becomes {key: 'C1', value: '#general'}; until data has
  // come, the list is empty.
  const channels = data?.channels.map(({id, name}) => ({key: id, value: `#${name}`})) ?? []
  const items = {
    [SlackComponents.SlackSwitch]: slackSwitch,
    [SlackComponents.SlackChannelsSelector]: isEnabled && (
      <FieldSelector name="slackChannel" label="Channel" options={channels} />
    ),
  }
  const order = (slack?.order ?? Object.values(SlackComponents)) as SlackComponents[]
  return {
    submitToSlack: isEnabled ? submitToSlack : undefined,
    isSlackEnabled: isEnabled,
    slackComponents: slack && (
      <View style={{paddingHorizontal: 8}}>
        {order.map((item) => (
          <Fragment key={item}>{items[item]}</Fragment>
        ))}
      </View>
    ),
    slackConfirmationComponents: slackConfirmation,
  }
}
