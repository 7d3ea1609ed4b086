import type {ReactElement} from 'react'
import {useStore} from 'react-redux'
import {Config} from '@/core/config/Config'
import {theme} from '@/design-system/theme/theme'
import {FeedbackReporter as Reporter} from '@/feedback-reporter/FeedbackReporter'
import type {IFeedbackReporterProps} from '@/feedback-reporter/GlobalProps'
import {getCurrentUserMemberId} from '@/store/members/selectors'
import type {RootState} from '@/store/types'

const {zuntoYellow, black} = theme.colors

const settings: Omit<IFeedbackReporterProps, 'children'> = {
  theme: ({base}) => ({...base, colors: {...base.colors, brandPrimary: zuntoYellow, brandSecondary: black}}),
  extraSource: 'image-picker',
  modalProps: {header: {heading: 'Feedback'}},
  jira: Config.JIRA_DOMAIN
    ? {
        domain: Config.JIRA_DOMAIN,
        issueTypeField: {defaultValue: 'story'},
        projectField: {defaultValue: '_zunto'},
      }
    : undefined,
}

/** The feedback reporter as Zunto sets it up. */
export const FeedbackReporter = ({children}: {children: ReactElement}) => {
  const store = useStore<RootState>()
  const devNotes = async () => {
    const {writeDevNotes} = await import('./devNotes')
    return writeDevNotes(getCurrentUserMemberId(store.getState()))
  }
  return (
    <Reporter {...settings} devNotes={devNotes}>
      {children}
    </Reporter>
  )
}
