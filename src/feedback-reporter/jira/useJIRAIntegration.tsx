import {Fragment, useEffect, useEffectEvent, useMemo} from 'react'
import {View} from 'react-native'
import {useFormField} from '@/core/form/Form'
import {useGlobalProps} from '../GlobalProps'
import {FieldSelector} from '../integration/FieldSelector'
import {useIntegrationSwitch} from '../integration/useIntegrationSwitch'
import {useNavigation} from '../modal/useNavigation'
import {AccountLinking} from './AccountLinking'
import {AccountLinkingForm} from './AccountLinkingForm'
import {initJIRAApi} from './JIRAApi'
import {JIRAComponents} from './JIRAComponents'
import {useJIRAIssueType} from './useJIRAIssueType'
import {useJIRAProjects} from './useJIRAProjects'
import {useJIRASubmission} from './useJIRASubmission'

/** The issue tracker's part of a report: its settings, and the issue that it makes. */
export const useJIRAIntegration = () => {
  const {jira, authState, setAuthState} = useGlobalProps()
  const account = authState.jira
  const hasToken = !!(account?.token || jira?.token)
  const isLinked = !!(account?.username && account.token) || !!(jira?.username && jira.token)
  const client = useMemo(
    () => (jira && hasToken ? initJIRAApi({...jira, jira: authState.jira}) : undefined),
    [jira, hasToken, authState],
  )

  const projects = useJIRAProjects(client)
  const issueTypes = useJIRAIssueType(isLinked ? client : undefined)
  // Nothing can be sent to a project that isn't known.
  const failure = projects.error ?? issueTypes.error
  const jiraSwitch = useIntegrationSwitch({
    label: 'Enable JIRA integration',
    field: 'JIRASwitch',
    storedAs: 'FEEDBACK_REPORTER_JIRA_SWITCH',
    isConfigured: !!client && !failure,
  })
  const isEnabled = !!useFormField<boolean>('JIRASwitch').value
  const {submitToJIRA, JIRAConfirmation} = useJIRASubmission(client)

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
  const order = (jira?.order ?? Object.values(JIRAComponents)) as JIRAComponents[]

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
  useEffect(() => openPage(isLinked ? 1 : 0), [isLinked, authState, jira])
  useEffect(() => {
    if (failure) openPage(0)
  }, [failure])

  return {
    submitToJIRA: isEnabled ? submitToJIRA : undefined,
    isJIRAEnabled: isEnabled,
    JIRAComponents: jira && Navigation,
    JIRAConfirmationComponents: JIRAConfirmation,
  }
}
