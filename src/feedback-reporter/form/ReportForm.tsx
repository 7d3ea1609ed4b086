import {useEffect, useMemo, useState, type ReactNode} from 'react'
import {View} from 'react-native'
import {Form, useForm, useFormContext, useFormState} from '@/core/form/Form'
import {KeyboardAwareScroll} from '@/platform/keyboardAwareScroll'
import {useGlobalProps} from '../GlobalProps'
import {useJIRAIntegration} from '../jira/useJIRAIntegration'
import {useRNShare} from '../modal/useRNShare'
import {useCreatePackage} from '../package/useCreatePackage'
import {Preview} from '../preview/Preview'
import type {ReportFile} from '../ReportFile'
import {useSlackIntegration} from '../slack/useSlackIntegration'
import type {ReportValues} from '../submission/ReportValues'
import {getUnsentTexts} from '../submission/unsentTexts'
import {Pager} from '../widgets/Pager'
import {Attachments} from './Attachments'
import {BottomButton} from './BottomButton'
import {SubmissionTitle} from './SubmissionTitle'
import {Description, Title} from './TextField'
import {useStoredAccounts} from './useStoredAccounts'
import {ReportFormValidation} from './validation'

interface ReportFormProps {
  /** A PNG in Base64. */
  screenshot: string
  handleClose: () => void
}

const Page = ({children, footer}: {children: ReactNode; footer: ReactNode}) => (
  <View style={{flex: 1}}>
    <KeyboardAwareScroll nestedScrollEnabled style={{flex: 1}} contentContainerStyle={{paddingVertical: 8}}>
      {children}
    </KeyboardAwareScroll>
    {footer}
  </View>
)

/** What the application adds to the form. */
const AdditionalInformation = () => {
  const values = useFormState(useFormContext(), (state) => state.values)
  return useGlobalProps().additionalInformation?.(values)
}

const Pages = ({handleClose}: Pick<ReportFormProps, 'handleClose'>) => {
  const form = useFormContext()
  const [hasReported, setReported] = useState(false)
  const [files, setFiles] = useState<readonly ReportFile[]>([])
  const {filesToUpload, setFilesToUpload, isBuilding} = useCreatePackage({files})
  const outgoing = useMemo(() => filesToUpload.filter(({exempt}) => !exempt), [filesToUpload])
  const jira = useJIRAIntegration()
  const slack = useSlackIntegration()
  useStoredAccounts()
  useRNShare({filesToUpload: outgoing})

  const report = async () => {
    if (form.getState().isSubmitted) return
    await form.submit()
    if (!form.getState().isSubmitted) return
    jira.submitToJIRA?.(outgoing)
    slack.submitToSlack?.(outgoing)
    setReported(true)
  }

  const isSendable = jira.isJIRAEnabled || slack.isSlackEnabled
  return (
    <Pager page={hasReported ? 1 : 0} style={{flex: 1}}>
      <Page footer={isSendable && <BottomButton label="Report" isLoading={isBuilding} onPress={report} />}>
        {isSendable && <Title />}
        {isSendable && <Description />}
        {jira.JIRAComponents}
        {slack.slackComponents}
        <AdditionalInformation />
        <Attachments allFilesToUpload={filesToUpload} setFilesToUpload={setFilesToUpload} />
        <Preview files={files} setFiles={setFiles} allFilesToUpload={filesToUpload} />
      </Page>
      <Page footer={<BottomButton label="Done" onPress={handleClose} />}>
        <SubmissionTitle />
        {jira.JIRAConfirmationComponents}
        {slack.slackConfirmationComponents}
      </Page>
    </Pager>
  )
}

/** Gathers a report on one page and shows on another what has become of it. */
export const ReportForm = ({screenshot, handleClose}: ReportFormProps) => {
  const form = useForm<ReportValues>({
    initialValues: {uri: screenshot, title: '', description: '', ...getUnsentTexts()},
    schema: ReportFormValidation(useGlobalProps()),
  })
  useEffect(() => form.setValue('uri', screenshot), [form, screenshot])
  return (
    <Form form={form}>
      <Pages handleClose={handleClose} />
    </Form>
  )
}
