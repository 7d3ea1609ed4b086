/** What a report's form holds. */
export interface ReportValues {
  /** The screenshot, a PNG in Base64. */
  uri?: string
  title?: string
  description?: string
  JIRASwitch?: boolean
  JIRAProject?: string
  JIRAIssueType?: string
  slackSwitch?: boolean
  slackChannel?: string
}
