import {feedbackReporter} from '@/platform/feedbackReporter'
import {fromBase64} from '../package/base64'
import {getCurrentStoreState} from '../recorder/recorder'
import type {ReportFile} from '../ReportFile'
import {metrics} from '../theme/metrics'
import {Alert, Box, ScreenshotPreview, Typography} from '../widgets'
import {JSONTree} from './JSONTree'

const parse = (text: string): unknown => {
  try {
    return JSON.parse(text)
  } catch {
    return text
  }
}

const Content = ({file: {filename, filepath, filetype, content}}: {file: ReportFile}) => {
  const isOf = (kind: string) => filetype.toLowerCase().startsWith(kind)
  if (isOf('image')) return <ScreenshotPreview uri={feedbackReporter.addressOf(filepath)} />
  if (content && typeof content !== 'string') return <ScreenshotPreview uri={content} />
  if (content && isOf('text')) return <Typography>{fromBase64(content).trim()}</Typography>
  if (content && isOf('application/json')) {
    const isState = filename === 'state.json'
    return <JSONTree data={isState ? getCurrentStoreState() : parse(fromBase64(content))} />
  }
  return <Alert alert="File not supported" />
}

/** A file of the report as it can be read. */
export const FilePreview = ({file}: {file: ReportFile}) => (
  <Box px={metrics.margin} pb={metrics.margin}>
    <Content file={file} />
  </Box>
)
