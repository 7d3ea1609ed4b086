import type {Updates} from './types'

export type {Updates} from './types'

const LAST_GONE = '@zunto:gone'
const LONGEST_WAIT = 5000

/** Whether the server has this script no more. True once for each, so that no page is loaded again and again. */
const isGone = async (script: string) => {
  const {status} = await fetch(script, {method: 'HEAD', signal: AbortSignal.timeout(LONGEST_WAIT)})
  if (status !== 404 || sessionStorage.getItem(LAST_GONE) === script) return false
  sessionStorage.setItem(LAST_GONE, script)
  return true
}

/** A page is the newest one that its server had when it was opened. */
export const updates: Updates = {
  isEnabled: false,
  async sync({onStatus} = {}) {
    onStatus?.('upToDate')
  },
  async load(part, mayRestart = () => true) {
    try {
      return await part()
    } catch (failure) {
      // The bundler's failures name the script.
      const {request} = failure as {request?: string}
      if (!request || !mayRestart() || !(await isGone(request).catch(() => false))) throw failure
      location.reload()
      return new Promise(() => {})
    }
  },
  getRunning: async () => null,
}
