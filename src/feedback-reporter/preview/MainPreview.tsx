import type {Dispatch, SetStateAction} from 'react'
import {View} from 'react-native'
import {useFormField} from '@/core/form/Form'
import {useGlobalProps} from '../GlobalProps'
import type {ReportFile} from '../ReportFile'
import {metrics} from '../theme/metrics'
import {ScreenshotPreview} from '../widgets'
import {ImageAttachments} from './ImageAttachments'

export interface PickedFiles {
  files: readonly ReportFile[]
  setFiles: Dispatch<SetStateAction<readonly ReportFile[]>>
}

/** The screenshot, and beside it what the tester adds. */
export const MainPreview = ({files, setFiles}: PickedFiles) => {
  const {extraSource} = useGlobalProps()
  const {value: uri} = useFormField('uri')
  return (
    <View style={{flexDirection: 'row', justifyContent: 'center', marginTop: metrics.margin}}>
      {uri && <ScreenshotPreview uri={`data:image/png;base64,${uri}`} />}
      {extraSource === 'image-picker' && <ImageAttachments files={files} setFiles={setFiles} />}
    </View>
  )
}
