import {useState} from 'react'
import {TouchableOpacity, View} from 'react-native'
import {feedbackReporter} from '@/platform/feedbackReporter'
import {fromBase64} from '../package/base64'
import {getCurrentStoreState} from '../recorder/recorder'
import type {ReportFile} from '../ReportFile'
import {metrics} from '../theme/metrics'
import {Typography, Alert, Box, ScreenshotPreview} from '../widgets'

type Entry = [key: string, value: unknown]

const entriesOf = (value: unknown): Entry[] | undefined =>
  typeof value === 'object' && value !== null ? Object.entries(value) : undefined

const countOf = (value: unknown, {length}: Entry[]) =>
  Array.isArray(value) ? `[] ${length} items` : `{} ${length} keys`

const Node = ({name, value}: {name: string; value: unknown}) => {
  const [isOpen, setOpen] = useState(false)
  const inner = entriesOf(value)
  if (!inner)
    return (
      <Typography variant="body2" mb={4} ml={16}>
        {name}:{' '}
        <Typography variant="body2" color="brandDanger">
          {JSON.stringify(value) ?? 'undefined'}
        </Typography>
      </Typography>
    )
  return (
    <View>
      <TouchableOpacity accessibilityRole="button" aria-expanded={isOpen} onPress={() => setOpen(!isOpen)}>
        <Typography variant="body2" mb={4}>
          {isOpen ? '▾' : '▸'} {name}:{' '}
          <Typography variant="body2" color="brandMuted">
            {countOf(value, inner)}
          </Typography>
        </Typography>
      </TouchableOpacity>
      {isOpen && (
        <View style={{marginLeft: 16}}>
          <JSONTree data={value} />
        </View>
      )}
    </View>
  )
}

/** A value's members; those of each open when it is pressed. */
const JSONTree = ({data}: {data: unknown}) =>
  (entriesOf(data) ?? [['value', data] as Entry]).map(([name, value]) => (
    <Node key={name} name={name} value={value} />
  ))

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
