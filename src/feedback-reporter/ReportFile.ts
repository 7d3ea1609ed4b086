/** One file of a report. */
export interface ReportFile {
  /** The part's name in the request that carries it. */
  name: 'file'
  /** Tells the files of a report apart. */
  filename: string
  /** Where it lies on the device, without "file://". */
  filepath: string
  /** Its MIME type; "zip" for the breadcrumbs. */
  filetype: string
  friendlyName?: string
  /** In Base64, or the addresses of several pictures. */
  content?: string | readonly string[]
  /** Stays on the device. */
  exempt?: boolean
  /** When it was given a tab of its own among the previews. */
  preview?: Date
}
