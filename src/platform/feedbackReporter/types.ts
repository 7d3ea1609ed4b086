/** A screenshot that the person has taken; `code` is 200 when its picture could be made. */
export interface ScreenshotEvent {
  code: number
  /** A PNG picture in Base64. */
  uri: string
}

interface UploadedFile {
  /** The name of its part. */
  name: string
  filename: string
  filepath: string
  filetype: string
}

export interface Upload {
  files: UploadedFile[]
  method: string
  jobId: number
  toUrl: string
  headers?: Record<string, string>
}

interface ShareOptions {
  title: string
  message: string
  /** "file://" and a file's path. */
  urls: string[]
}

/** What the testers' reports need of the system. Paths are plain, without "file://". */
export interface ReporterPlatform {
  /** Without "/" at its end. */
  TemporaryDirectoryPath: string
  startListener(): Promise<void>
  stopListener(): Promise<void>
  addListener(event: 'ScreenshotTaken', listener: (event: ScreenshotEvent) => void): {remove(): void}
  /** An iPhone opens no window while the application shows another: resolves when that one has gone. */
  untilWindowIsFree(): Promise<void>
  /** Keeps where and when a view was touched, never what stood there. */
  captureRef(view: unknown, point: {x: number; y: number}): Promise<void>
  zipBreadcrumbs(path: string): Promise<{path: string; content: string}>
  writeFile(path: string, content: string, options: {encoding: 'base64'}): Promise<void>
  clearTmpDirectory(): Promise<void>
  /** One multipart request. Fails when no answer came; whether it was a yes, its status tells. */
  uploadFiles(upload: Upload): Promise<{status: number; body: string}>
  /** A picture of a video. */
  getThumbnail(path: string): Promise<{path: string}>
  /** The system's share sheet. Cancelling is no failure. */
  share(options: ShareOptions): Promise<void>
  /** Where a picture component finds a file. */
  addressOf(path: string): string
}
