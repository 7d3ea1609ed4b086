/*
 * Splits notifications into those of the past week and older ones, keeping their order within each
 * section.
 */
import {moment} from '@/core/format/dates'
import type {Notification} from './Notification'

export interface NotificationSection {
  type: 'this-week' | 'earlier'
  data: Notification[]
}

/** The last seven days, whatever the weekday, and what came before them. */
export const groupNotifications = (notifications: readonly Notification[]) => {
  // The comparison is strict: one sent exactly a week ago still counts as 'this-week'.
  const weekAgo = moment().subtract(1, 'week')
  const sections: NotificationSection[] = []
  for (const notification of notifications) {
    const type = moment.utc(notification.sentAt).isBefore(weekAgo) ? 'earlier' : 'this-week'
    const section = sections.find((each) => each.type === type)
    if (section) section.data.push(notification)
    else sections.push({type, data: [notification]})
  }
  // Holds two sections at most, in order of first appearance, and none for empty input.
  return sections
}
