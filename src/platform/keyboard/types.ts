interface KeyboardState {
  isVisible: boolean
  height: number
}

export interface Keyboard {
  subscribe(listener: (state: KeyboardState) => void): () => void
  dismiss(): void
}
