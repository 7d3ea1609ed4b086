type UpdateStatus = 'checking' | 'downloading' | 'installing' | 'installed' | 'upToDate'

interface SyncOptions {
  onStatus?: (status: UpdateStatus) => void
  onProgress?: (receivedBytes: number, totalBytes: number) => void
  /** Asked when the download has ended. After a no, the update is installed at the next start. */
  mayRestart?: () => boolean
}

interface RunningUpdate {
  /** The installed version that the update is for. */
  appVersion: string
  label: string
}

export interface Updates {
  /** False where none can come. */
  isEnabled: boolean
  /** Checks once, and installs a newer bundle at once: the application then restarts. */
  sync(options?: SyncOptions): Promise<void>
  /**
   * Loads a part of the application that comes when it is first shown. Once a newer version stands on the server, an old
   * page's parts are gone from there: where it may, the page is then loaded anew.
   */
  load<Part>(part: () => Promise<Part>, mayRestart?: () => boolean): Promise<Part>
  /** Null while the bundle that came with the installed version runs. */
  getRunning(): Promise<RunningUpdate | null>
}
