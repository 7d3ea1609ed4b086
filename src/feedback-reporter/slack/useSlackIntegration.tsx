import {Fragment, useMemo} from 'react'
import {View} from 'react-native'
import {useFormField} from '@/core/form/Form'
import {useGlobalProps} from '../GlobalProps'
import {FieldSelector} from '../integration/FieldSelector'
import {useAnswer} from '../integration/useAnswer'
import {useIntegrationSwitch} from '../integration/useIntegrationSwitch'
import {initSlackApi, postSlackConversationsList} from './slackApi'
import {SlackComponents} from './SlackComponents'
import {useSlackSubmission} from './useSlackSubmission'

/** The chat workspace's part of a report: its settings, and the message that it posts. */
export const useSlackIntegration = () => {
  const {slack} = useGlobalProps()
  const client = useMemo(() => slack && initSlackApi(slack), [slack])
  const slackSwitch = useIntegrationSwitch({
    label: 'Enable slack integration',
    field: 'slackSwitch',
    storedAs: 'FEEDBACK_REPORTER_SLACK_SWITCH',
    isConfigured: !!client,
  })
  const isEnabled = !!useFormField<boolean>('slackSwitch').value
  const {data} = useAnswer(client, postSlackConversationsList)
  const {submitToSlack, slackConfirmation} = useSlackSubmission(client)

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
