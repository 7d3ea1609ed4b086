/*
 * Ignores events and users, and rejects when asked for an install identifier.
 */
import type {CreateInstallAttribution} from './types'

/** A page isn't installed. */
export const createInstallAttribution: CreateInstallAttribution = () => ({
  trackEvent: () => {},
  setUser: () => {},
  getInstallId: () => Promise.reject(new Error('A page has no installation')),
})
