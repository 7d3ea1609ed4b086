import {useEffect, useState, type PropsWithChildren} from 'react'
import {Platform} from 'react-native'
import {NotificationCountContext} from '@/components/notification-bell/NotificationCountContext'
import {showAlert} from '@/platform/alert'
import {push} from '@/platform/push'
import {useAppSelector} from '@/store/hooks'
import {getCurrentUserMemberId} from '@/store/members/selectors'
import {getToken} from '@/store/session/pushTokens'
import {Config} from '@/core/config/Config'
import {getNotificationUnreadCount, markNotificationsAsRead} from '@/store/notifications/notificationsApi'

const tokensOf = ({aps}: Record<string, unknown>) => (aps as {tokens?: string[]} | undefined)?.tokens ?? []

/** Developers' iPhones tell whether a message that names its receivers is for them. */
const useTokenNotice = () =>
  useEffect(() => {
    if (Platform.OS !== 'ios' || Config.ENV !== 'DEV') return undefined
    return push.subscribe(async (data) => {
      const tokens = tokensOf(data)
      const token = tokens.length > 0 && (await getToken())
      if (!token) return
      showAlert(
        tokens.includes(token) ? 'Yes, this notification is for you' : 'No, this notification is not for you',
      )
    })
  }, [])

const fetchCount = () => getNotificationUnreadCount().catch(() => 0)

const useNotificationCount = () => {
  const memberId = useAppSelector(getCurrentUserMemberId)
  const [unread, setUnread] = useState({memberId, count: 0})
  /** An answer belongs to the member who asked. */
  const setCount = (count: number) => setUnread({memberId, count})

  const getNotifications = async () => {
    if (memberId) setCount(await fetchCount())
  }

  const markAsRead = async () => {
    await markNotificationsAsRead().catch(() => undefined)
    setCount(0)
  }

  useEffect(() => {
    if (!memberId) return
    const refresh = () => void fetchCount().then((count) => setUnread({memberId, count}))
    refresh()
    return push.subscribe(refresh)
  }, [memberId])

  const count = unread.memberId === memberId ? unread.count : 0
  return {count, setCount, markAsRead, getNotifications}
}

/** Keeps the number of unread notifications for the whole application. */
export const NotificationCountProvider = ({children}: PropsWithChildren) => {
  const count = useNotificationCount()
  useTokenNotice()
  return <NotificationCountContext.Provider value={count}>{children}</NotificationCountContext.Provider>
}
