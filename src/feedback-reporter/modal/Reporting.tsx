import {useState, type ReactNode} from 'react'
import {ScreenshotButton} from '@/platform/feedbackReporter'
import {
  type AuthState,
  GlobalProps,
  type HeaderButton,
  type IFeedbackReporterProps,
  type IGlobalProps,
} from '../GlobalProps'
import {FeedbackReporterModal} from './FeedbackReporterModal'

const useAuthState = () => {
  const [authState, setState] = useState<AuthState>({})
  return {authState, setAuthState: (part: AuthState) => setState((before) => ({...before, ...part}))}
}

// One piece to load: what two lazy pieces share would be loaded by everybody at the start.
export * as kit from '../kit'
export {recordTouch} from './touches'

type ReportingProps = Omit<IFeedbackReporterProps, 'children'> &
  Pick<IGlobalProps, 'isModalOpen' | 'setIsModalOpen'>

/** What is there only while the reporter is on. */
const Reporting = ({mode = 'onScreenShot', ...props}: ReportingProps): ReactNode => {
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
