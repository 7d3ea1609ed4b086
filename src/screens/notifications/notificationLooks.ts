import type {SvgName} from '@/design-system/components/Svg'
import {emojis, getIndex} from '@/overlays/emoji-bubble/emojis'
import type {Notification} from '@/store/notifications/notificationsApi'

/** Some kinds share a drawing. */
export const NOTIFICATION_TYPE_IMAGES: Partial<Record<string, SvgName>> = {
  TASK: 'NotificationTask',
  MONEY_MOVEMENT: 'NotificationMoneyMovement',
  FAILURE: 'NotificationFailure',
  SIGNUP: 'NotificationSignUp',
  REACTION: 'NotificationReaction',
  TASK_OVERDUE: 'NotificationTaskOverdue',
  LOCKED_CARD: 'NotificationLockedCard',
  UNLOCKED_CARD: 'NotificationUnlockedCard',
  INACTIVE_ACCOUNT: 'NotificationFailure',
  TRIVIA_COMPLETED: 'NotificationPlay',
  NEW_TRIVIA: 'NotificationPlay',
  REMINDER_PARENT_CHILD_LOGIN: 'NotificationChildSignUpReminderParent',
  INTERAC_REQUEST_STATUS: 'NotificationInteracLoadRequest',
  TRANSACTION: 'NotificationChildTransaction',
}

/** A reaction is the last word of its message, and drawn as an emoji of ours. */
export const readMessage = ({
  title,
  message,
}: Pick<Notification, 'title' | 'message'>): {text: string; emoji?: string} => {
  if (title !== 'Transaction Reaction') return {text: message}
  const [lastWord] = /\S*$/.exec(message) ?? ['']
  const text = message.slice(0, message.length - lastWord.length)
  const place = getIndex(lastWord)
  // The sentence ends in "with" or the like, which says nothing without its emoji.
  return place < 0 ? {text: `${text.slice(0, -2)}.`} : {text, emoji: emojis[place]}
}
