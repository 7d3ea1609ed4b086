/*
 * Runs both integration hooks against a sandbox server, from linking an account to uploading
 * files. `Report` supplies settings, accounts and a form, while `JIRA` and `Slack` draw what their
 * hooks return. The tests act on the screen or the form, then check the form's values and what the
 * sandbox has received. The native upload is replaced by one that uses `fetch`, so files reach the
 * sandbox, too.
 */
import {useState, type ReactNode} from 'react'
import {Text} from 'react-native'
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native'
import {Config} from '@/core/config/Config'
import {Form} from '@/core/form/Form'
import {createFormStore, type FormStore, type Values} from '@/core/form/createFormStore'
import {feedbackReporter, type Upload} from '@/platform/feedbackReporter'
import {secureStore} from '@/platform/secureStore'
import {runSandbox} from '@/store/contract/runSandbox'
import {GlobalProps, type AuthState, type IGlobalProps} from '../GlobalProps'
import {useJIRAIntegration} from '../jira/useJIRAIntegration'
import type {ReportFile} from '../ReportFile'
import {useSlackIntegration} from '../slack/useSlackIntegration'

const {freshWorld, address} = runSandbox()

const file = (filename: string): ReportFile => ({
  name: 'file',
  filename,
  filepath: `/reports/${filename}`,
  filetype: 'text/plain',
})
const files = [file('one.txt'), file('two.txt')]

/**
 * The quotes, the line break and the ampersand are there on purpose: they must reach both services
 * unchanged.
 */
const newForm = () =>
  createFormStore<Values>({
    initialValues: {title: 'Wrong balance', description: 'It says "$5"\n& stays'},
  })

/** The report around an integration. */
const Report = ({
  form = newForm(),
  children,
  ...props
}: Partial<IGlobalProps> & {form?: FormStore; children: ReactNode}) => {
  // The accounts are state, so that linking one draws the integration anew; `authState` from the
  // props counts only for the first draw.
  const [authState, setAuthState] = useState<AuthState>(props.authState ?? {})
  const global = {
    ...props,
    authState,
    // Merges the part into the rest, so linking one service does not drop the account of the
    // other.
    setAuthState: (part: AuthState) => setAuthState({...authState, ...part}),
  } as IGlobalProps
  return (
    <GlobalProps value={global}>
      <Form form={form}>{children}</Form>
    </GlobalProps>
  )
}

const JIRA = () => {
  // The submit function may be absent. "Report" is drawn only with it, so a missing "Report" shows
  // that nothing can be sent.
  const {submitToJIRA, JIRAComponents, JIRAConfirmationComponents} = useJIRAIntegration()
  return (
    <>
      {JIRAComponents}
      {submitToJIRA && <Text onPress={() => submitToJIRA(files)}>Report</Text>}
      {JIRAConfirmationComponents}
    </>
  )
}

const Slack = () => {
  const {submitToSlack, slackComponents, slackConfirmationComponents} = useSlackIntegration()
  return (
    <>
      {slackComponents}
      {submitToSlack && <Text onPress={() => submitToSlack(files)}>Report</Text>}
      {slackConfirmationComponents}
    </>
  )
}

/** Does what the native side does. */
const upload = async ({files: sent, toUrl, method, headers}: Upload) => {
  const body = new FormData()
  // The content is made from the filename, so a later check can tell which bytes belong to which
  // file: one.txt holds "content of one.txt".
  for (const {name, filename} of sent) body.append(name, new Blob([`content of ${filename}`]), filename)
  const answer = await fetch(toUrl, {method, headers, body})
  return {status: answer.status, body: await answer.text()}
}

beforeEach(() => {
  // The spy is set before each test because restoring the mocks after the last one has removed it.
  jest.spyOn(feedbackReporter, 'uploadFiles').mockImplementation(upload)
})
afterEach(() => jest.restoreAllMocks())

const SWITCH = 'Enable JIRA integration'
/**
 * A function, so that the sandbox is asked for its address when a test runs and not when the file
 * loads. The defaults differ in case from the tracker's own "_Zunto" and "Story", so they are
 * found only if case is ignored.
 */
const jiraSetting = () => ({
  domain: `${address()}/tracker`,
  projectField: {defaultValue: '_zunto'},
  issueTypeField: {defaultValue: 'story'},
})

test('an account is linked once the tracker knows it, and the defaults are chosen; unlinked, it can be linked again', async () => {
  const world = freshWorld()
  const form = newForm()
  const jira = jiraSetting()
  render(
    <Report form={form} jira={jira}>
      <JIRA />
    </Report>,
  )
  expect(screen.queryByLabelText(SWITCH)).toBeNull()

  const link = async (username: string, token: string) => {
    fireEvent.changeText(screen.getByLabelText('Username'), username)
    fireEvent.changeText(screen.getByLabelText('API token'), token)
    fireEvent.press(screen.getByText('Link Account'))
  }
  await link('Tester@zunto.example', 'wrong')
  // Exactly one request, refused with 401, must have gone out. Waiting for it keeps the next
  // checks from passing before the tracker has answered.
  await waitFor(() => expect(world.requests.map(({status}) => status)).toEqual([401]))
  await screen.findByText('Link Account')
  expect(screen.queryByText(/Linked account/)).toBeNull()

  await link('Tester@zunto.example', 'tester-token')
  // The name was typed with a capital letter and is shown without it.
  await screen.findByText('Linked account: tester@zunto.example')
  // The type is awaited because it is chosen after the project: "_zunto" leads to project 10001,
  // and "story" to type 2 in it.
  await waitFor(() => expect(form.getValue('JIRAIssueType')).toBe('2'))
  expect(form.getState().values).toMatchObject({JIRASwitch: true, JIRAProject: '10001'})

  // A project with types of its own has no story.
  act(() => form.setValue('JIRAProject', '10002'))
  // The default finds no match here, so the field is emptied and does not keep the 2 of the former
  // project.
  await waitFor(() => expect(form.getValue('JIRAIssueType')).toBe(''))

  // A long press on the account unlinks it; the form value goes to false and the token field is
  // empty again.
  fireEvent(screen.getByText(/^Linked account/), 'longPress')
  await waitFor(() => expect(form.getValue('JIRASwitch')).toBe(false))
  expect(screen.getByLabelText('API token')).toHaveProp('value', '')
  await link('Tester@zunto.example', 'tester-token')
  await screen.findByLabelText(SWITCH)
  // Unlinking turns off only the form value. The stored choice is still on, so the integration
  // comes back switched on.
  expect(await secureStore.get('FEEDBACK_REPORTER_JIRA_SWITCH')).toBe('true')
})

test('a token that the tracker no longer takes leads back to the linking, and nothing can be sent', async () => {
  freshWorld()
  const jira = jiraSetting()
  // This account is there from the first draw, so its token is refused without any linking step.
  const account = {username: 'tester@zunto.example', token: 'withdrawn'}
  const form = newForm()
  render(
    <Report form={form} jira={jira} authState={{jira: account}}>
      <JIRA />
    </Report>,
  )
  await waitFor(() => expect(form.getValue('JIRASwitch')).toBe(false))
  await screen.findByText('Link Account')
  expect(screen.queryByText('Report')).toBeNull()
})

test('a report becomes an issue with its files; a failed upload is told and repeated', async () => {
  const world = freshWorld()
  const form = newForm()
  const jira = jiraSetting()
  const account = {username: 'tester@zunto.example', token: 'tester-token'}
  render(
    <Report form={form} jira={jira} authState={{jira: account}}>
      <JIRA />
    </Report>,
  )
  await waitFor(() => expect(form.getValue('JIRAIssueType')).toBe('2'))
  // Only the first upload fails; `times: 1` lets the repeated one through to the usual answer.
  world.nextAnswers.push({
    path: '/tracker/rest/api/3/issue/:key/attachments',
    status: 500,
    times: 1,
  })
  fireEvent.press(screen.getByText('Report'))
  // The issue exists although its files have failed, so the repeat concerns the files alone.
  await screen.findByText('Issue ID: ZUN-1')
  fireEvent.press(await screen.findByText('Try again'))
  await screen.findByText('Attachments uploaded')

  // `toMatchObject` also compares the length of an array, so a second issue made by the repeat
  // would fail here.
  expect(world.issues).toMatchObject([
    {summary: 'Wrong balance', description: 'It says "$5"\n& stays', project: '_Zunto', issueType: 'Story'},
  ])
  // Each file must be there once, whole and in the given order, after the failed attempt as well.
  expect(world.issues[0].files.map(({name, bytes}) => [name, String(bytes)])).toEqual([
    ['one.txt', 'content of one.txt'],
    ['two.txt', 'content of two.txt'],
  ])
})

test('a report becomes a message in the chosen channel, with a file after the other in its thread', async () => {
  const world = freshWorld()
  const form = newForm()
  // The address must be set before the first draw, as the integration sends its requests from then
  // on.
  Object.assign(Config, {SLACK_API: `${address()}/chat/api/`})
  const slack = {botToken: 'bot-token'}
  render(
    <Report form={form} slack={slack}>
      <Slack />
    </Report>,
  )
  // No choice has been stored, and the switch is on at first, so no press is needed.
  await waitFor(() => expect(form.getValue('slackSwitch')).toBe(true))
  // The channel is set in the form by its key; the message then arrives in "feedback".
  act(() => form.setValue('slackChannel', 'C2'))
  fireEvent.press(screen.getByText('Report'))
  await screen.findByText('Attachments uploaded')
  // The title is the text of the message, and the description travels as `pretext` in attachments
  // that are themselves JSON text.
  expect(world.chatMessages).toMatchObject([
    {
      channel: 'feedback',
      text: 'Wrong balance',
      attachments: JSON.stringify([{pretext: 'It says "$5"\n& stays'}]),
      files: [{name: 'one.txt'}, {name: 'two.txt'}],
    },
  ])
})

test('without a setting nothing shows and nothing is sent', async () => {
  const world = freshWorld()
  render(
    <Report>
      <JIRA />
      <Slack />
    </Report>,
  )
  // Lets effects and promises that are under way finish, since the checks for absence would
  // otherwise pass too early.
  await act(async () => {})
  expect(screen.toJSON()).toBeNull()
  expect(world.requests).toEqual([])
})
