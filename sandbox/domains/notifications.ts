/*
 * Keeps the notifications of all members in one list on the world. Each new one goes to the end
 * with the same moment as creation and sending time and raises the news counter by one; the
 * readers pick out one member's share and turn it round.
 */
import type {World} from '../worlds/World'
import type {Member} from './members'

const PAGE_SIZE = 10

export type NotificationType =
  | 'TASK'
  | 'MONEY_MOVEMENT'
  | 'FAILURE'
  | 'SIGNUP'
  | 'REACTION'
  | 'TASK_OVERDUE'
  | 'LOCKED_CARD'
  | 'UNLOCKED_CARD'
  | 'INACTIVE_ACCOUNT'
  | 'TRIVIA_COMPLETED'
  | 'NEW_TRIVIA'
  | 'REMINDER_PARENT_CHILD_LOGIN'
  | 'INTERAC_REQUEST_STATUS'
  | 'TRANSACTION'

export interface Notification {
  notificationId: string
  memberId: string
  title: string
  message: string
  type: NotificationType
  createdAt: string
  sentAt: string
  readAt?: string
}

export const notify = (
  world: World,
  {memberId}: Member,
  type: NotificationType,
  message: string,
  title = 'Zunto',
) => {
  const now = world.timestamp()
  const notificationId = world.newId('notification')
  world.notifications.push({notificationId, memberId, title, message, type, createdAt: now, sentAt: now})
  world.news += 1
}

/** Newest first. */
const ofMember = (world: World, member: Member) =>
  world.notifications.filter(({memberId}) => memberId === member.memberId).reverse()

/**
 * Pages count from 0: page 1 holds the entries 10 to 19, and a page past the end is empty.
 */
export const notificationPage = (world: World, member: Member, page: number) =>
  ofMember(world, member).slice(page * PAGE_SIZE, (page + 1) * PAGE_SIZE)

export const countUnread = (world: World, member: Member) =>
  ofMember(world, member).filter(({readAt}) => !readAt).length

/**
 * The filter copies the list but not its entries, so the change reaches the world. An earlier
 * reading time stays.
 */
export const markAllRead = (world: World, member: Member) => {
  for (const notification of ofMember(world, member)) notification.readAt ??= world.timestamp()
}
