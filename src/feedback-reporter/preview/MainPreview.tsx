import {useEffect, useState, type Dispatch, type SetStateAction} from 'react'
import {Image, TouchableOpacity, ScrollView, View} from 'react-native'
import {captureException} from '@/core/tracking/breadcrumbs'
import {feedbackReporter} from '@/platform/feedbackReporter'
import {files} from '@/platform/files'
import {useGlobalProps} from '../GlobalProps'
import type {ReportFile} from '../ReportFile'
import {useReportField} from '../submission/useReportField'
import {metrics, windowSize} from '../theme/metrics'
import {Typography, ScreenshotPreview} from '../widgets'

const {margin, attachmentsPreview, screenShotPreview} = metrics

/** Beside the screenshot. */
const COLUMN = {
  width: attachmentsPreview * windowSize.width,
  height: screenShotPreview * windowSize.height - 2 * margin,
}

/** Two of them, and the gap between them, fill the column. */
const THUMBNAIL = {
  width: COLUMN.width - margin,
  height: COLUMN.height / 2 - margin / 2,
  marginBottom: margin,
}

interface ImagePickerProps {
  previewFile?: ReportFile
  onChange: (picked: ReportFile[]) => void
}

const pick = async (): Promise<ReportFile[]> =>
  (await files.pickMedia()).map(({uri, name, mimeType}) => ({
    name: 'file',
    filename: name || new Date().toLocaleString(),
    filepath: uri,
    filetype: mimeType,
  }))

const thumbnailOf = async ({filepath, filetype}: ReportFile) => {
  if (!/^video/i.test(filetype)) return filepath
  const {path} = await feedbackReporter.getThumbnail(filepath.replace(/^file:\/\//, ''))
  return feedbackReporter.addressOf(path)
}

/** Shows one file, and opens the gallery. */
const ImagePicker = ({previewFile, onChange}: ImagePickerProps) => {
  const [address, setAddress] = useState<string>()
  useEffect(() => {
    if (previewFile) thumbnailOf(previewFile).then(setAddress, captureException)
  }, [previewFile])
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={previewFile ? `${previewFile.filename}, add more` : 'Add pictures or videos'}
      onPress={() => void pick().then(onChange)}
      style={{
        ...THUMBNAIL,
        alignItems: 'center',
        justifyContent: 'center',
        overflow: 'hidden',
        borderRadius: 4,
        borderWidth: 0.5,
        borderColor: 'black',
        backgroundColor: 'white',
      }}
    >
      {address ? (
        <Image source={{uri: address}} resizeMode="cover" style={{width: '100%', height: '100%'}} />
      ) : (
        <>
          <Typography variant="h2" mb={4}>
            +
          </Typography>
          <Typography variant="caption" textAlign="center" mb={0}>
            Add pictures or videos
          </Typography>
        </>
      )}
    </TouchableOpacity>
  )
}

/** Pictures and videos of the phone's gallery. Each thumbnail opens it again. */
const ImageAttachments = ({files, setFiles}: PickedFiles) => {
  const add = (picked: readonly ReportFile[]) =>
    setFiles((present) => [
      ...present,
      ...picked.filter(({filename}) => !present.some((file) => file.filename === filename)),
    ])
  const slots = files.length > 0 ? files : [undefined]
  return (
    <ScrollView nestedScrollEnabled style={{...COLUMN, flexGrow: 0}}>
      {slots.map((file, index) => (
        <ImagePicker key={index} previewFile={file} onChange={add} />
      ))}
    </ScrollView>
  )
}

export interface PickedFiles {
  files: readonly ReportFile[]
  setFiles: Dispatch<SetStateAction<readonly ReportFile[]>>
}

/** The screenshot, and beside it what the tester adds. */
export const MainPreview = ({files, setFiles}: PickedFiles) => {
  const {extraSource} = useGlobalProps()
  const {value: uri} = useReportField('uri')
  return (
    <View style={{flexDirection: 'row', justifyContent: 'center', marginTop: metrics.margin}}>
      {uri && <ScreenshotPreview uri={`data:image/png;base64,${uri}`} />}
      {extraSource === 'image-picker' && <ImageAttachments files={files} setFiles={setFiles} />}
    </View>
  )
}
