/*
 * Builds the report form with two pages, one to fill in and one for the outcome. `ReportForm`
 * creates the form and its rules; `Pages` reads that form from the context, gathers the files and
 * joins the integrations. Files pass from local state through the package hook into `outgoing`,
 * which leaves out the exempt ones. A report submits the form first, and the integrations get the
 * files only if that has succeeded; then the page turns.
 */
import {View} from 'react-native'
import {boolean, string, object} from 'yup'
import {useEffect, useMemo, useState, type ReactNode} from 'react'
import {Form, useForm, useFormContext, useFormState} from '@/core/form/Form'
import {KeyboardAwareScroll} from '@/platform/keyboardAwareScroll'
import {type IFeedbackReporterProps, useGlobalProps} from '../GlobalProps'
import {useJIRAIntegration} from '../jira/useJIRAIntegration'
import {useRNShare} from '../modal/useRNShare'
import {useCreatePackage} from '../package/useCreatePackage'
import {Preview} from '../preview/Preview'
import type {ReportFile} from '../ReportFile'
import {useSlackIntegration} from '../slack/useSlackIntegration'
import type {ReportValues} from '../submission/ReportValues'
import {getUnsentTexts} from '../submission/unsentTexts'
import {useReportField} from '../submission/useReportField'
import {useTheme} from '../theme/ThemeProvider'
import {Box, Typography} from '../widgets'
import {ButtonWithLabel, type ButtonWithLabelProps} from '../widgets/ButtonWithLabel'
import {Pager} from '../widgets/Pager'
import {TextInput, type TextInputProps} from '../widgets/TextInput'
import {Attachments} from './Attachments'
import {useStoredAccounts} from './useStoredAccounts'

/**
 * The label becomes the button's child, so callers cannot pass `children` as well.
 */
interface BottomButtonProps extends Omit<ButtonWithLabelProps, 'children'> {
  label: string
}

/** Stays at the foot of its page. */
const BottomButton = ({label, ...button}: BottomButtonProps) => (
  <View style={{flexDirection: 'row', borderTopWidth: 0.5, borderTopColor: useTheme().colors.brandSecondary}}>
    <ButtonWithLabel {...button}>{label}</ButtonWithLabel>
  </View>
)

const SubmissionTitle = () => (
  <Box px={16} pt={24} pb={8}>
    <Typography variant="caption" textAlign="center" mb={0}>
      Your report
    </Typography>
    <Typography variant="h5" role="heading" textAlign="center">
      {useReportField('title').value}
    </Typography>
  </Box>
)

/** Edits one text of the report and shows what is wrong with it. */
const TextField = ({name, ...input}: TextInputProps & {name: 'title' | 'description'}) => {
  // A field without a value gives an empty text, which keeps the input controlled.
  const {value = '', error, isTouched, setValue} = useReportField(name)
  // The props from the form come after the spread, so a caller cannot replace them. An error waits
  // until the field has been touched, so a new form does not open with complaints.
  return <TextInput {...input} value={value} error={isTouched ? error : undefined} onChangeText={setValue} />
}

const Title = () => <TextField name="title" label="Title" placeholder="What is it about?" />

const Description = () => (
  <TextField
    name="description"
    label="Description"
    placeholder="What happened, and what did you expect?"
    multiline
    style={{minHeight: 96, textAlignVertical: 'top'}}
  />
)

/**
 * The text is required only while `JIRASwitch` is true; with the integration switched off, an
 * empty project or type passes.
 */
const whileOn = (message: string) =>
  string().when('JIRASwitch', {is: true, then: (rule) => rule.required(message)})

/** Without a project and a type no issue can be made, and the report would go nowhere. */
const JIRAFormValidation = {
  JIRASwitch: boolean(),
  JIRAProject: whileOn('Project is required'),
  JIRAIssueType: whileOn('Issue type is required'),
}

/**
 * Works like the JIRA rules: a missing channel stops the report only while `slackSwitch` is true.
 */
const slackFormValidation = {
  slackSwitch: boolean(),
  slackChannel: string().when('slackSwitch', {
    is: true,
    then: (rule) => rule.required('Channel is required'),
  }),
}

/**
 * Only the presence of each setting counts for the rules. An absent one spreads nothing into the
 * schema, so its fields are not checked at all.
 */
type Integrations = Pick<IFeedbackReporterProps, 'jira' | 'slack'>

/** The whole report. Of the services only those are checked that there are. */
const ReportFormValidation = ({jira, slack}: Integrations) =>
  object({
    title: string().trim().required('Title is required'),
    description: string().trim().required('Description is required'),
    ...(jira && JIRAFormValidation),
    ...(slack && slackFormValidation),
  })

interface ReportFormProps {
  /** A PNG in Base64. */
  screenshot: string
  handleClose: () => void
}

/**
 * The footer lies outside the scrolling part, so it stays in view however long the content grows.
 */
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
  // The application's function gets all present values of the form. Without such a function the
  // result is undefined, and React draws nothing.
  const values = useFormState(useFormContext(), (state) => state.values)
  return useGlobalProps().additionalInformation?.(values)
}

const Pages = ({handleClose}: Pick<ReportFormProps, 'handleClose'>) => {
  const form = useFormContext()
  // Nothing here sets this back to false, so a sent report stays on the second page until the form
  // is closed.
  const [hasReported, setReported] = useState(false)
  const [files, setFiles] = useState<readonly ReportFile[]>([])
  const {filesToUpload, setFilesToUpload, isBuilding} = useCreatePackage({files})
  // The array stays the same one until the package changes, so a redraw for another reason does
  // not look like new files to the hooks that receive it.
  const outgoing = useMemo(() => filesToUpload.filter(({exempt}) => !exempt), [filesToUpload])
  const jira = useJIRAIntegration()
  const slack = useSlackIntegration()
  useStoredAccounts()
  useRNShare({filesToUpload: outgoing})

  const report = async () => {
    // A second press after a successful one ends here; otherwise one report would be sent twice.
    if (form.getState().isSubmitted) return
    await form.submit()
    // If the form does not count as submitted now, for instance because the title is blank,
    // nothing is sent and the first page stays open.
    if (!form.getState().isSubmitted) return
    // A service that cannot send has no submit function and is passed over. Neither call is
    // awaited, so the page turns at once and the confirmation parts show how the sending goes.
    jira.submitToJIRA?.(outgoing)
    slack.submitToSlack?.(outgoing)
    setReported(true)
  }

  // With neither service enabled the title, the description and the button disappear, while the
  // attachments and the preview stay.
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
  // The unsent texts are spread last, so they win over the empty title and description.
  const form = useForm<ReportValues>({
    initialValues: {uri: screenshot, title: '', description: '', ...getUnsentTexts()},
    schema: ReportFormValidation(useGlobalProps()),
  })
  // A new screenshot replaces only `uri`; what has been typed stays.
  useEffect(() => form.setValue('uri', screenshot), [form, screenshot])
  return (
    <Form form={form}>
      <Pages handleClose={handleClose} />
    </Form>
  )
}
