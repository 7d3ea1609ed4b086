/*
 * Joins the settings, the linked account and the report's form into the tracker's section. A token
 * gives a client; the client loads projects and issue types, whose preselected entries are written
 * into the form fields that the submission later reads. The section has two pages, the linking
 * form and the settings, and effects choose between them as the account changes or a request
 * fails. The switch in the form decides whether the settings are shown and whether a submit
 * function is handed out.
 */
import {useEffect, useEffectEvent, Fragment, useMemo} from 'react'
import {TouchableOpacity, View} from 'react-native'
import {useGlobalProps} from '../GlobalProps'
import type {Client} from '../integration/client'
import {FieldSelector} from '../integration/FieldSelector'
import {useAnswer} from '../integration/useAnswer'
import {useIntegrationSwitch} from '../integration/useIntegrationSwitch'
import {useNavigation} from '../modal/useNavigation'
import {useReportField} from '../submission/useReportField'
import {Typography} from '../widgets'
import {AccountLinkingForm} from './AccountLinkingForm'
import {getJIRAIssueTypes, getJIRAProjects, initJIRAApi} from './JIRAApi'
import {useJIRASubmission} from './useJIRASubmission'

/** Whether two texts name the same thing. */
const compare = (one: string, other: string) => one.trim().toLowerCase() === other.trim().toLowerCase()

/** The items of the issue tracker's section. */
enum JIRAComponents {
  JIRASwitch = 'jira_switch',
  JIRAProjects = 'jira_projects',
  JIRAIssueTypes = 'jira_issue_types',
  JIRAAccountLinking = 'jira_account_linking',
}

/** The chosen project's own issue types, or all; each project begins with the preselected one. */
const useJIRAIssueType = (client?: Client) => {
  const wanted = useGlobalProps().jira?.issueTypeField?.defaultValue ?? ''
  const {value: project} = useReportField('JIRAProject')
  const {setValue} = useReportField('JIRAIssueType')
  const {data, error} = useAnswer(client, getJIRAIssueTypes)
  const all = data ?? []
  // A type without a scope counts as '', and so does a missing project. With type A scoped to
  // project 1 and type B unscoped, project 1 gives A, no project gives B, and project 2 matches
  // neither, so the next line offers both.
  const own = all.filter(({scope}) => (scope?.project?.id ?? '') === (project ?? ''))
  const types = own.length > 0 ? own : all

  // Being an effect event, it sees the latest list and wish without making them triggers. When
  // nothing matches, the field is set to '', so a type chosen for the previous project doesn't
  // linger.
  const chooseDefault = useEffectEvent(() =>
    setValue(types.find(({name, id}) => compare(name, wanted) || compare(id, wanted))?.id ?? ''),
  )
  // Runs when the answer arrives and at each change of project, and replaces whatever type was
  // chosen before.
  useEffect(() => chooseDefault(), [data, project])

  return {options: types.map(({id, name}) => ({key: id, value: name})), error}
}

/** The tracker's projects; the preselected one is chosen whenever they arrive. */
const useJIRAProjects = (client?: Client) => {
  const wanted = useGlobalProps().jira?.projectField?.defaultValue ?? ''
  const {setValue} = useReportField('JIRAProject')
  const {data: projects, error} = useAnswer(client, getJIRAProjects)

  // The wish may be a name or a key, and case and outer blanks don't count: " mob " finds the key
  // "MOB". The field gets the id, which is what a new issue needs.
  const chooseDefault = useEffectEvent(() =>
    setValue(projects?.find(({name, key}) => compare(name, wanted) || compare(key, wanted))?.id ?? ''),
  )
  useEffect(() => chooseDefault(), [projects])

  return {options: projects?.map(({id, name}) => ({key: id, value: name})) ?? [], error}
}

interface AccountLinkingProps {
  username?: string
  onLongPress: () => void
}

/** The account that reports are sent from. */
const AccountLinking = ({username, onLongPress}: AccountLinkingProps) => (
  <TouchableOpacity accessibilityRole="button" onLongPress={onLongPress} style={{paddingVertical: 12}}>
    <Typography variant="body2" mb={0}>
      Linked account: {username}
    </Typography>
    <Typography variant="caption" mb={0}>
      Press and hold to unlink it
    </Typography>
  </TouchableOpacity>
)

/** The issue tracker's part of a report: its settings, and the issue that it makes. */
export const useJIRAIntegration = () => {
  const {jira, authState, setAuthState} = useGlobalProps()
  const account = authState.jira
  // A token from either source is enough for a client, while being linked takes a name and a token
  // from the same source. With just a token in the setting, projects are requested but the linking
  // form stays in front.
  const hasToken = !!(account?.token || jira?.token)
  const isLinked = !!(account?.username && account.token) || !!(jira?.username && jira.token)
  // Keeps the same client object between renders, and makes a new one only when the setting or the
  // auth state changes.
  const client = useMemo(
    () => (jira && hasToken ? initJIRAApi({...jira, jira: authState.jira}) : undefined),
    [jira, hasToken, authState],
  )

  const projects = useJIRAProjects(client)
  // Issue types wait for a complete account; projects need no more than a client.
  const issueTypes = useJIRAIssueType(isLinked ? client : undefined)
  // Nothing can be sent to a project that isn't known.
  const failure = projects.error ?? issueTypes.error
  // A failed request for projects or types makes the integration count as not configured, just as
  // a missing client does.
  const jiraSwitch = useIntegrationSwitch({
    label: 'Enable JIRA integration',
    field: 'JIRASwitch',
    storedAs: 'FEEDBACK_REPORTER_JIRA_SWITCH',
    isConfigured: !!client && !failure,
  })
  // Read from the form field rather than from the switch element, so the settings below and the
  // returned submit function follow the same value.
  const isEnabled = !!useReportField('JIRASwitch').value
  const {submitToJIRA, JIRAConfirmation} = useJIRASubmission(client)

  // While the switch is off the other entries are false, which React renders as nothing, so the
  // switch alone remains. Unlinking clears just the linked account; a name in the setting then
  // takes its place.
  const items = {
    [JIRAComponents.JIRASwitch]: jiraSwitch,
    [JIRAComponents.JIRAProjects]: isEnabled && (
      <FieldSelector name="JIRAProject" label="Project" options={projects.options} />
    ),
    [JIRAComponents.JIRAIssueTypes]: isEnabled && (
      <FieldSelector name="JIRAIssueType" label="Issue type" options={issueTypes.options} />
    ),
    [JIRAComponents.JIRAAccountLinking]: isEnabled && (
      <AccountLinking
        username={account?.username ?? jira?.username}
        onLongPress={() => setAuthState({jira: undefined})}
      />
    ),
  }
  // The configured order also selects: an item that it leaves out isn't shown. Without one, the
  // enum's values are used in the order of their declaration.
  const order = (jira?.order ?? Object.values(JIRAComponents)) as JIRAComponents[]

  // The effects below open these pages by index, so the linking form has to stay at 0 and the
  // settings at 1.
  const {Navigation, setPageNumber} = useNavigation({
    data: [
      {component: () => <AccountLinkingForm />},
      {
        component: () => (
          <View style={{paddingHorizontal: 8}}>
            {order.map((item) => (
              <Fragment key={item}>{items[item]}</Fragment>
            ))}
          </View>
        ),
      },
    ],
  })
  const openPage = useEffectEvent(setPageNumber)
  // The account and the setting are triggers of their own because the flag may not change. If the
  // setting already holds a full account and a failure led to the form, linking another account
  // keeps the flag true but must still lead back to the settings.
  useEffect(() => openPage(isLinked ? 1 : 0), [isLinked, authState, jira])
  // Effects run in the order they are written, so when both fire after one render, the failure has
  // the last word and the linking form is shown.
  useEffect(() => {
    if (failure) openPage(0)
  }, [failure])

  // Without a setting there is no section to show, and while the switch is off there is no submit
  // function to call.
  return {
    submitToJIRA: isEnabled ? submitToJIRA : undefined,
    isJIRAEnabled: isEnabled,
    JIRAComponents: jira && Navigation,
    JIRAConfirmationComponents: JIRAConfirmation,
  }
}
