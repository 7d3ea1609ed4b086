import type {World} from '../worlds/World'

export interface Mail {
  to: string
  subject: string
  text: string
  sentAt: string
  /** The one-time code in the mail. */
  code?: string
  /** The part of the link that follows the setting `PREFIX`. */
  link?: string
}

export const send = (world: World, mail: Omit<Mail, 'sentAt'>) => {
  world.outbox.push({...mail, sentAt: world.timestamp()})
}
