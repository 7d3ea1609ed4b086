import type {PlainRecord} from './plainRecord'
import {redactPayload} from './redact'

export const sentry_tags = {
  MEMBER_ID: 'memberId',
  SESSION_ID: 'sessionId',
  SYNC_UNIQUE_ID: 'syncUniqueId',
} as const

type Breadcrumb = {category: string; message: string; level: 'info' | 'debug'; data?: PlainRecord}

const addBreadcrumb = (_breadcrumb: Breadcrumb) => {}

export const addScreenBreadcrumb = (previousName: string, newName: string) =>
  addBreadcrumb({category: 'screen_view', message: `${previousName} changed to ${newName}`, level: 'info'})

export const addModalBreadcrumb = (isOpen: boolean, data?: PlainRecord) =>
  addBreadcrumb({category: 'modal', message: isOpen ? 'Modal opened' : 'Modal closed', level: 'info', data})

export const addNetworkBreadcrumb = (isConnected?: boolean | null) =>
  addBreadcrumb({
    category: 'network',
    message: `Network status changed to ${isConnected === true ? 'connected' : 'disconnected'}`,
    level: 'info',
  })

/** Secrets are taken out here, whoever calls. */
export const addStoreActionBreadcrumb = (type: string, payload?: unknown) =>
  addBreadcrumb({
    category: 'store_action',
    message: type,
    level: 'debug',
    data: redactPayload(type, payload) as PlainRecord | undefined,
  })

export const addAppStateBreadcrumb = (state: string) =>
  addBreadcrumb({category: 'app_state', message: `App state changed to ${state}`, level: 'debug'})

export const setTag = (_name: string, _value: string) => {}

export const setSentryUser = (_user: {id: string; memberId: string}) => {}

export const captureException = (_error: unknown) => {}

export const captureWarning = (_message: string) => {}
