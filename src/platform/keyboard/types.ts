interface KeyboardState {
  isVisible: boolean
  height: number
}

export interface Keyboard {
  subscribe(listener: (state: KeyboardState) => void): () => void
  dismiss(): void
  /** Whether somebody is in a field, where the next key goes. */
  hasField(): boolean
}
