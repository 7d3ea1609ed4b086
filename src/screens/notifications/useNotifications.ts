import {useContext, useRef, useState} from 'react'
import {NotificationCountContext} from '@/components/notification-bell/NotificationCountContext'
import {
  getNotificationPage,
  NOTIFICATION_PAGE_SIZE,
  type Notification,
} from '@/store/notifications/notificationsApi'
import {RequestFailure} from '@/store/http/RequestFailure'
import type {Outcome} from '@/store/requests/serverAction'
import {useLoadOnOpen} from '@/store/requests/useLoadOnOpen'

interface Pages {
  notifications: readonly Notification[]
  /** The next one to ask for. */
  page: number
  endReached: boolean
}

type LoadPages = (pages: Pages) => Promise<Pages>

const isLast = (page: readonly Notification[]) => page.length < NOTIFICATION_PAGE_SIZE

/** New notifications push the known ones on to later pages, where they come again. */
const unknownOf = (page: readonly Notification[], known: readonly Notification[]) =>
  page.filter(({notificationId}) => !known.some((each) => each.notificationId === notificationId))

/** Older ones: on to the next page that brings any. */
const loadOlder: LoadPages = async ({notifications, page, endReached}) => {
  if (endReached) return {notifications, page, endReached}
  const loaded = await getNotificationPage(page)
  const unknown = unknownOf(loaded, notifications)
  const next = {notifications: [...notifications, ...unknown], page: page + 1, endReached: isLast(loaded)}
  return unknown.length === 0 ? loadOlder(next) : next
}

/** Newer ones: from the first page on, until one is met that is known already. */
const loadNewer: LoadPages = async (pages) => {
  const {notifications} = pages
  if (notifications.length === 0) return loadOlder({notifications, page: 0, endReached: false})
  let fresh: readonly Notification[] = []
  for (let page = 0; ; page += 1) {
    const loaded = await getNotificationPage(page)
    const unknown = unknownOf(loaded, notifications)
    fresh = [...fresh, ...unknownOf(unknown, fresh)]
    if (unknown.length < loaded.length || isLast(loaded))
      return {...pages, notifications: [...fresh, ...notifications]}
  }
}

/** The member's notifications, page by page. Whatever is loaded counts as read from then on. */
export const useNotifications = () => {
  const {markAsRead} = useContext(NotificationCountContext)
  const [pages, setPages] = useState<Pages>({notifications: [], page: 0, endReached: false})
  const [isFetching, setFetching] = useState(true)
  /** What didn't come, until it does. */
  const [failed, setFailed] = useState<{load: LoadPages}>()
  const running = useRef<Promise<Outcome> | undefined>(undefined)

  const fetch = async (load: LoadPages): Promise<Outcome> => {
    setFetching(true)
    try {
      setPages(await load(pages))
      setFailed(undefined)
      void markAsRead()
      return {ok: true, value: undefined}
    } catch (failure) {
      setFailed({load})
      if (!(failure instanceof RequestFailure)) throw failure
      return {ok: false, error: failure, failure}
    } finally {
      running.current = undefined
      setFetching(false)
    }
  }
  const run = (load: LoadPages) => (running.current ??= fetch(load))
  const first = useLoadOnOpen('notifications', () => () => run(loadNewer))

  return {
    notifications: pages.notifications,
    first,
    isFetching,
    goOn: () => {
      if (!pages.endReached) void run(loadOlder)
    },
    refresh: () => void run(loadNewer),
    tryAgain: failed && (() => void run(failed.load)),
  }
}
