/*
 * Small functions that word an event and hand it to errorTracking, plus plain pass-throughs for
 * tags, the user and errors. Nothing is kept here. Only the payload of a store action goes through
 * harmlessFields on the way; other data and texts go on as the caller gave them.
 */
import {errorTracking} from '@/platform/errorTracking'
import {harmlessFields} from './harmless'
import type {PlainRecord} from './plainRecord'

export const sentry_tags = {
  MEMBER_ID: 'memberId',
  SESSION_ID: 'sessionId',
  SYNC_UNIQUE_ID: 'syncUniqueId',
} as const

/**
 * An empty previousName is allowed and gives a message that starts with a blank, as in " changed
 * to Welcome".
 */
export const addScreenBreadcrumb = (previousName: string, newName: string) =>
  errorTracking.addBreadcrumb({
    category: 'screen_view',
    message: `${previousName} changed to ${newName}`,
    level: 'info',
  })

export const addModalBreadcrumb = (isOpen: boolean, data?: PlainRecord) =>
  errorTracking.addBreadcrumb({
    category: 'modal',
    message: isOpen ? 'Modal opened' : 'Modal closed',
    level: 'info',
    data,
  })

/**
 * Null and undefined count as disconnected, as only a true value reads as connected.
 */
export const addNetworkBreadcrumb = (isConnected?: boolean | null) =>
  errorTracking.addBreadcrumb({
    category: 'network',
    message: `Network status changed to ${isConnected ? 'connected' : 'disconnected'}`,
    level: 'info',
  })

/** Names, balances and birth dates stay behind, whoever calls. */
export const addStoreActionBreadcrumb = (type: string, payload?: unknown) =>
  errorTracking.addBreadcrumb({
    category: 'store_action',
    message: type,
    level: 'debug',
    data: harmlessFields(payload),
  })

export const addAppStateBreadcrumb = (state: string) =>
  errorTracking.addBreadcrumb({
    category: 'app_state',
    message: `App state changed to ${state}`,
    level: 'debug',
  })

export const setTag = (name: string, value: string) => errorTracking.setTag(name, value)

export const setSentryUser = (user: {id: string; memberId: string}) => errorTracking.setUser(user)

export const captureException = (error: unknown) => errorTracking.captureException(error)

export const captureWarning = (message: string) => errorTracking.captureWarning(message)
