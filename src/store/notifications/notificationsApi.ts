import {apiClient} from '../http/client'
import {requireList} from '../http/shape'

export interface Notification {
  notificationId: string
  title: string
  message: string
  type: string
  /** A UTC date-time. */
  sentAt: string
  /** Absent while unread. */
  readAt?: string | null
}

/** The back end's, and not for us to choose: a shorter page is the last one. */
export const NOTIFICATION_PAGE_SIZE = 10

export const getNotificationPage = async (page: number) =>
  requireList<Notification>((await apiClient.get('/notifications', {params: {page}})).data)

export const getNotificationUnreadCount = async () =>
  (await apiClient.get<number>('/notifications/unread')).data

export const markNotificationsAsRead = () => apiClient.post('/notifications/mark-as-read')
