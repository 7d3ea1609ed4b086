import {useEffect, useEffectEvent} from 'react'
import {feedbackReporter} from '@/platform/feedbackReporter'
import {useGlobalProps} from '../GlobalProps'
import type {ReportFile} from '../ReportFile'

/** Gives the header a button that hands the files to other applications, once there are any. */
export const useRNShare = ({filesToUpload}: {filesToUpload: readonly ReportFile[]}) => {
  const {setModalHeaderLeftState} = useGlobalProps()
  const offer = useEffectEvent((files: readonly ReportFile[]) => {
    const share = () =>
      feedbackReporter.share({
        title: 'Share file',
        message: 'Sent with the feedback reporter',
        urls: files.map(({filepath}) => `file://${filepath}`),
      })
    setModalHeaderLeftState(files.length > 0 ? {label: 'Share', onPress: () => void share()} : undefined)
  })
  useEffect(() => offer(filesToUpload), [filesToUpload])
}
