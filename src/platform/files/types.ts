export interface PickedFile {
  /** Its last segment is a fresh unique name with an extension, except in a browser ("blob:"). */
  uri: string
  name: string
  mimeType: string
}

export interface ShareOptions {
  title: string
  message: string
  uris: string[]
}

export interface Files {
  /** One photo, cropped to a circle's square, as JPEG. Null when the person cancels. */
  pickPhoto(): Promise<PickedFile | null>
  /** Several pictures and videos. Empty when the person cancels. */
  pickMedia(): Promise<PickedFile[]>
  /** The raw bytes of a local file, ready to be sent as a request's body. */
  read(uri: string): Promise<ArrayBuffer>
  /** The system's share sheet. Cancelling is no failure. */
  share(options: ShareOptions): Promise<void>
}
