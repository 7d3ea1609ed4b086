import {useEffect, useEffectEvent} from 'react'
import {feedbackReporter} from '@/platform/feedbackReporter'
import {useGlobalProps} from '../GlobalProps'
import type {ReportFile} from '../ReportFile'

/** Gives the header a button that hands the files to other applications. */
export const useRNShare = ({filesToUpload}: {filesToUpload: readonly ReportFile[]}) => {
  const {setModalHeaderLeftState} = useGlobalProps()
  const offer = useEffectEvent((files: readonly ReportFile[]) => {
    const share = () =>
      feedbackReporter.share({
        title: 'Share file',
        message: 'Sent with the feedback reporter',
        urls: files.map(({filepath}) => `file://${filepath}`),
      })
    setModalHeaderLeftState({label: 'Share', onPress: () => void share()})
  })
  useEffect(() => offer(filesToUpload), [filesToUpload])
}
