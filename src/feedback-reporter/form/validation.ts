import {object, string} from 'yup'
import type {IFeedbackReporterProps} from '../GlobalProps'
import {JIRAFormValidation} from '../jira/JIRAFormValidation'
import {slackFormValidation} from '../slack/slackFormValidation'

type Integrations = Pick<IFeedbackReporterProps, 'jira' | 'slack'>

/** The whole report. Of the services only those are checked that there are. */
export const ReportFormValidation = ({jira, slack}: Integrations) =>
  object({
    title: string().trim().required('Title is required'),
    description: string().trim().required('Description is required'),
    ...(jira && JIRAFormValidation),
    ...(slack && slackFormValidation),
  })
