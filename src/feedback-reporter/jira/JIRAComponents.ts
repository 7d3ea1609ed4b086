/** The items of the issue tracker's section. */
export enum JIRAComponents {
  JIRASwitch = 'jira_switch',
  JIRAProjects = 'jira_projects',
  JIRAIssueTypes = 'jira_issue_types',
  JIRAAccountLinking = 'jira_account_linking',
}
