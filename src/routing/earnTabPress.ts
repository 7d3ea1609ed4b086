type Listener = () => void

const listeners = new Set<Listener>()

/** "EARN_SCREEN_TAB_PRESS": every press of the Earn tab, also when it is the focused one. */
export const EARN_SCREEN_TAB_PRESS = {
  send: () => listeners.forEach((listener) => listener()),
  /** Returns the end of the subscription. */
  subscribe: (listener: Listener) => {
    listeners.add(listener)
    return () => {
      listeners.delete(listener)
    }
  },
}
