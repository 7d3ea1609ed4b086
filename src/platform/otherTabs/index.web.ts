/*
 * Exchanges messages between the tabs of one origin through a single channel, which is opened at
 * first use and then shared by senders and listeners.
 */
import type {OtherTabs} from './types'

let channel: BroadcastChannel | undefined
const openChannel = () => (channel ??= new BroadcastChannel('zunto'))

export const otherTabs: OtherTabs = {
  // A channel object doesn't hear its own messages, so the listeners in this tab get only what
  // other tabs tell.
  tell: (message) => openChannel().postMessage(message),
  subscribe: (listener) => {
    const hear = ({data}: MessageEvent<string>) => listener(data)
    openChannel().addEventListener('message', hear)
    return () => openChannel().removeEventListener('message', hear)
  },
}
