/*
 * Reads notifications page by page, counts the unread ones and marks them as read, all through the
 * shared client; failures reach the caller as rejections.
 */
import {apiClient} from '@/store/http/client'

/**
 * Isn't sent with a request: the back end is told the page's number alone.
 */
export const NOTIFICATION_PAGE_SIZE = 10

export const getNotificationPage = async <Notification>(page: number) =>
  (await apiClient.get<Notification[]>('/notifications', {params: {page}})).data

export const getNotificationUnreadCount = async () =>
  (await apiClient.get<number>('/notifications/unread')).data

export const markNotificationsAsRead = () => apiClient.post('/notifications/mark-as-read')
