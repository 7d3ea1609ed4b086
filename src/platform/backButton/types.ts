export interface BackButton {
  /**
   * The newest handler is asked first; true means handled, and nobody else is asked.
   * In a browser the Escape key plays the button. Returns the end of the subscription.
   */
  subscribe(handler: () => boolean): () => void
}
