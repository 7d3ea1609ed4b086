/*
 * Shares the unread count and three functions through a React context. Without a provider above
 * it, a component reads 0 and gets functions that do nothing.
 */
import {createContext, useContext} from 'react'

export interface NotificationCount {
  /** Unread notifications, as last known. */
  count: number
  setCount: (count: number) => void
  markAsRead: () => Promise<void>
  getNotifications: () => Promise<void>
}

const nothing = async () => {}

export const NotificationCountContext = createContext<NotificationCount>({
  count: 0,
  setCount: () => {},
  markAsRead: nothing,
  getNotifications: nothing,
})

export const useNotificationCountContext = () => useContext(NotificationCountContext)
