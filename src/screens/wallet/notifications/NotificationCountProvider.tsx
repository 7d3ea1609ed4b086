/*
 * Holds the unread count in component state and hands it, with the functions that change it, to
 * the components below through a context. The count is fetched on sign-in and again whenever the
 * push subscription calls back.
 */
import {useEffect, useState, type PropsWithChildren} from 'react'
import {NotificationCountContext} from '@/components/notification-bell/NotificationCountContext'
import {push} from '@/platform/push'
import {useAppSelector} from '@/store/hooks'
import {getCurrentUserMemberId} from '@/store/members/selectors'
import {getNotificationUnreadCount, markNotificationsAsRead} from './notificationsApi'

/**
 * A failed request resolves to 0, so neither caller has to handle a rejection.
 */
const fetchCount = () => getNotificationUnreadCount().catch(() => 0)

const useNotificationCount = () => {
  const isSignedIn = useAppSelector(getCurrentUserMemberId) !== ''
  const [count, setCount] = useState(0)

  const getNotifications = async () => {
    if (isSignedIn) setCount(await fetchCount())
  }

  // The count drops to 0 even when the request fails, because the rejection is swallowed first.
  const markAsRead = async () => {
    await markNotificationsAsRead().catch(() => undefined)
    setCount(0)
  }

  useEffect(() => {
    if (!isSignedIn) return
    const refresh = () => void fetchCount().then(setCount)
    refresh()
    // What `subscribe` returns becomes the effect's cleanup, so it runs on sign-out and on
    // unmount.
    return push.subscribe(refresh)
  }, [isSignedIn])

  return {count, setCount, markAsRead, getNotifications}
}

/** Keeps the number of unread notifications for the whole application. */
export const NotificationCountProvider = ({children}: PropsWithChildren) => (
  <NotificationCountContext.Provider value={useNotificationCount()}>
    {children}
  </NotificationCountContext.Provider>
)
