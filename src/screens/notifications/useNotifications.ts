import {useContext, useEffect, useEffectEvent, useRef, useState} from 'react'
import {NotificationCountContext} from '@/components/notification-bell/NotificationCountContext'
import {afterPaint} from '@/core/afterPaint'
import {getNotificationPage, NOTIFICATION_PAGE_SIZE} from '@/core/notification-count/notificationsApi'
import {RequestFailure} from '@/store/http/RequestFailure'
import type {Notification} from './Notification'

interface Pages {
  notifications: readonly Notification[]
  /** The next one to ask for. */
  page: number
  endReached: boolean
}

const isLast = (page: readonly Notification[]) => page.length < NOTIFICATION_PAGE_SIZE

/** New notifications push the known ones on to later pages, where they come again. */
const unknownOf = (page: readonly Notification[], known: readonly Notification[]) =>
  page.filter(({notificationId}) => !known.some((each) => each.notificationId === notificationId))

/** Older ones: on to the next page that brings any. */
const loadOlder = async ({notifications, page, endReached}: Pages): Promise<Pages> => {
  if (endReached) return {notifications, page, endReached}
  const loaded = await getNotificationPage<Notification>(page)
  const unknown = unknownOf(loaded, notifications)
  const next = {notifications: [...notifications, ...unknown], page: page + 1, endReached: isLast(loaded)}
  return unknown.length === 0 ? loadOlder(next) : next
}

/** Newer ones: from the first page on, until one is met that is known already. */
const loadNewer = async (pages: Pages): Promise<Pages> => {
  const {notifications} = pages
  if (notifications.length === 0) return loadOlder({notifications, page: 0, endReached: false})
  let fresh: readonly Notification[] = []
  for (let page = 0; ; page += 1) {
    const loaded = await getNotificationPage<Notification>(page)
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
  const [status, setStatus] = useState<'fetching' | 'failed' | 'idle'>('fetching')
  const isRunning = useRef(false)

  const run = (load: (pages: Pages) => Promise<Pages>) => {
    if (isRunning.current) return
    isRunning.current = true
    setStatus('fetching')
    const end = (how: 'idle' | 'failed') => {
      isRunning.current = false
      setStatus(how)
    }
    void load(pages).then(
      (loaded) => {
        setPages(loaded)
        end('idle')
        void markAsRead()
      },
      (failure) => {
        end('failed')
        if (!(failure instanceof RequestFailure)) throw failure
      },
    )
  }
  const goOn = () => {
    if (!pages.endReached) run(loadOlder)
  }
  const refresh = () => run(loadNewer)

  const start = useEffectEvent(refresh)
  useEffect(() => afterPaint(() => start()), [])

  return {notifications: pages.notifications, status, goOn, refresh}
}
