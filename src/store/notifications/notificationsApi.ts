import {apiClient} from '../http/client'
import {requireList} from '../http/shape'

export const NOTIFICATION_PAGE_SIZE = 10

export const getNotificationPage = async <Notification extends object>(page: number) =>
  requireList<Notification>((await apiClient.get('/notifications', {params: {page}})).data)

export const getNotificationUnreadCount = async () =>
  (await apiClient.get<number>('/notifications/unread')).data

export const markNotificationsAsRead = () => apiClient.post('/notifications/mark-as-read')
