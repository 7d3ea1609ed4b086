export interface Clipboard {
  /** Whether the text is there now: a browser may refuse. */
  setText(text: string): Promise<boolean>
}
