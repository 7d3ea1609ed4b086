import type {Updates} from './types'

export type {Updates} from './types'

/** A page is always the newest one that its server has. */
export const updates: Updates = {
  isEnabled: false,
  async sync({onStatus} = {}) {
    onStatus?.('upToDate')
  },
  getRunning: async () => null,
}
