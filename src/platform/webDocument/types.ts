export interface WebDocumentProps {
  url: string
  /** Rules laid over the document's own style. */
  css: string
  /** The document is there, this high, and takes that height. */
  onHeight: (height: number) => void
  onError: () => void
}
