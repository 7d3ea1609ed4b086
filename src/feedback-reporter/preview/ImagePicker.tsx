import {useEffect, useState} from 'react'
import {Image, TouchableOpacity} from 'react-native'
import {captureException} from '@/core/tracking/breadcrumbs'
import {feedbackReporter} from '@/platform/feedbackReporter'
import {files} from '@/platform/files'
import type {ReportFile} from '../ReportFile'
import {Typography} from '../widgets'
import {THUMBNAIL} from './sizes'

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
export const ImagePicker = ({previewFile, onChange}: ImagePickerProps) => {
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
