/*
 * Plays a chat service for feedback, keeping its messages in the world. postMessage returns a ts,
 * and addToThread needs that same ts to find the message and attach files to it. Failures come
 * back as objects with ok set to false, not as exceptions.
 */
import type {World} from '../worlds/World'
import type {SentFile} from './files'

export const BOT_TOKEN = 'bot-token'

export const CHANNELS = [
  {id: 'C1', name: 'general'},
  {id: 'C2', name: 'feedback'},
]

export interface ChatMessage {
  ts: string
  channel: string
  text: string
  attachments: string
  files: SentFile[]
}

const NO_CHANNEL = {ok: false, error: 'channel_not_found'}

/**
 * Takes an id or a name. A missing one becomes empty text, which no channel has.
 */
const channelOf = (name = '') => CHANNELS.find((each) => each.id === name || each.name === name)

export const joinChannel = ({channel}: Record<string, string>) =>
  channelOf(channel) ? {ok: true, channel: channelOf(channel)} : NO_CHANNEL

export const postMessage = (world: World, query: Record<string, string>) => {
  const channel = channelOf(query.channel)
  if (!channel) return NO_CHANNEL
  // The counter keeps messages of the same second apart: the third ends in ".000003".
  const ts = `${Math.floor(world.now().getTime() / 1000)}.${String(world.chatMessages.length + 1).padStart(6, '0')}`
  const {text = '', attachments = '[]'} = query
  world.chatMessages.push({ts, channel: channel.name, text, attachments, files: []})
  return {ok: true, ts}
}

export const addToThread = (world: World, {thread_ts: ts}: Record<string, string>, files: SentFile[]) => {
  const message = world.chatMessages.find((each) => each.ts === ts)
  if (!message) return {ok: false, error: 'thread_not_found'}
  message.files.push(...files)
  return {ok: true}
}
