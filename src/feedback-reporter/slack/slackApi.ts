import {Config} from '@/core/config/Config'
import type {SlackSetting} from '../GlobalProps'
import {ask, type Client} from '../integration/client'
import {uploadFiles} from '../package/uploadFiles'
import type {ReportFile} from '../ReportFile'

export const initSlackApi = ({botToken}: SlackSetting): Client => ({
  baseURL: Config.SLACK_API,
  headers: {Accept: 'application/json', Authorization: `Bearer ${botToken}`},
})

/** The chat says no with a good status, too. */
const requireOk = <Answer extends {ok: boolean}>(answer: Answer) => {
  if (!answer.ok) throw new Error('The chat workspace refused')
  return answer
}

const call = async <Answer>(client: Client, method: string, params: Record<string, string>) =>
  requireOk(await ask<Answer & {ok: boolean}>(client, 'POST', method, {params}))

interface SlackChannel {
  id: string
  name: string
}

export const postSlackConversationsList = (client: Client) =>
  call<{channels: SlackChannel[]}>(client, 'conversations.list', {exclude_archived: 'true', limit: '1000'})

export const postSlackConversationJoin = (client: Client, {channelId}: {channelId: string}) =>
  call(client, 'conversations.join', {channel: channelId})

export const postSlackMessage = (
  client: Client,
  {title, description, channel}: {title: string; description: string; channel?: string},
) =>
  call<{ts: string}>(client, 'chat.postMessage', {
    text: title,
    channel: channel || 'general',
    attachments: JSON.stringify([{pretext: description}]),
  })

export const postSlackFile = async (
  {baseURL, headers}: Client,
  {ts, channel, filesToUpload}: {ts: string; channel?: string; filesToUpload: readonly ReportFile[]},
) => {
  const thread = new URLSearchParams({thread_ts: ts, channels: channel || 'general'})
  const answers = await uploadFiles({
    files: filesToUpload,
    submitIndividually: true,
    toUrl: `${baseURL}files.upload?${thread}`,
    headers,
  })
  answers.forEach(({body}) => requireOk(JSON.parse(body)))
}
