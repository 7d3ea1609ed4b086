export interface Mail {
  /** Opens the person's mail application; with several installed, a chooser with this title. */
  openInbox(chooserTitle: string): Promise<void>
}
