/*
 * Finds, downloads and starts a newer bundle through expo-updates, telling the caller each stage;
 * a check or fetch that fails rejects the promise before anything restarts.
 */
import {nativeApplicationVersion} from 'expo-application'
import * as System from 'expo-updates'
import type {Updates} from './types'

export type {Updates} from './types'

export const updates: Updates = {
  isEnabled: System.isEnabled,
  async sync({onStatus, onProgress, mayRestart} = {}) {
    if (!System.isEnabled) {
      onStatus?.('upToDate')
      return
    }
    onStatus?.('checking')
    const {isAvailable} = await System.checkForUpdateAsync()
    if (!isAvailable) {
      onStatus?.('upToDate')
      return
    }
    onStatus?.('downloading')
    // The listener lives only for this fetch. Progress comes as a fraction, hence the total of 1:
    // halfway is told as (0.5, 1).
    const progress = System.addUpdatesStateChangeListener(({context}) =>
      onProgress?.(context.downloadProgress, 1),
    )
    try {
      await System.fetchUpdateAsync()
    } finally {
      progress.remove()
    }
    onStatus?.('installed')
    if (mayRestart && !mayRestart()) return
    await System.reloadAsync()
  },
  load: (part) => part(),
  async getRunning() {
    if (!System.isEnabled || System.isEmbeddedLaunch || !System.updateId) return null
    return {appVersion: nativeApplicationVersion ?? '', label: System.updateId}
  },
}
