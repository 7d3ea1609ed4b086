import {AppState as SystemAppState} from 'react-native'

/** A browser knows no "inactive". */
export type AppStateStatus = 'active' | 'inactive' | 'background'

interface AppState {
  current(): AppStateStatus
  /** Returns the end of the subscription. */
  subscribe(listener: (status: AppStateStatus) => void): () => void
}

const KNOWN: readonly string[] = ['active', 'inactive', 'background'] satisfies AppStateStatus[]

/** Some systems report further states ("unknown", "extension"): the application isn't in front then. */
const statusOf = (reported: string | null) =>
  (reported !== null && KNOWN.includes(reported) ? reported : 'background') as AppStateStatus

export const appState: AppState = {
  current: () => statusOf(SystemAppState.currentState),
  subscribe(listener) {
    const subscription = SystemAppState.addEventListener('change', (reported) => listener(statusOf(reported)))
    return () => subscription.remove()
  },
}
