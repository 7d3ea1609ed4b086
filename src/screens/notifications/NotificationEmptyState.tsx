/*
 * Fills the notification list's place while there is nothing to list.
 */
import {NoActivityCard} from '@/components/notice-cards/NoActivityCard'

export const NotificationEmptyState = () => (
  <NoActivityCard source="notificationEmptyState" paragraphs={['Your notifications will appear here.']} />
)
