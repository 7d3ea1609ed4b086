/** A browser knows no "inactive". */
export type AppStateStatus = 'active' | 'inactive' | 'background'

export interface AppState {
  current(): AppStateStatus
  /** Returns the end of the subscription. */
  subscribe(listener: (status: AppStateStatus) => void): () => void
}
