import {useState} from 'react'
import {ScreenshotButton} from '@/platform/feedbackReporter'
import {GlobalProps, type HeaderButton, type IFeedbackReporterProps, type IGlobalProps} from '../GlobalProps'
import {FeedbackReporterModal} from './FeedbackReporterModal'
import {useAuthState} from './useAuthState'

type ReportingProps = Omit<IFeedbackReporterProps, 'children'> &
  Pick<IGlobalProps, 'isModalOpen' | 'setIsModalOpen'>

/** What is there only while the reporter is on. */
const Reporting = ({mode = 'onScreenShot', ...props}: ReportingProps) => {
  const accounts = useAuthState()
  const [modalHeaderLeftState, setModalHeaderLeftState] = useState<HeaderButton>()
  return (
    <GlobalProps value={{...props, mode, ...accounts, modalHeaderLeftState, setModalHeaderLeftState}}>
      {mode === 'onScreenShot' && !props.isModalOpen && <ScreenshotButton />}
      <FeedbackReporterModal />
    </GlobalProps>
  )
}

export default Reporting
