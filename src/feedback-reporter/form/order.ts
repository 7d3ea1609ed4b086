/**
 * Names string values in three enums. Case matters between them: the second has 'jira' where the
 * third has 'Jira'.
 */
export enum FormOrderEnum {
  Title = 'title',
  Description = 'description',
  Integrations = 'integrations',
  AdditionalInformation = 'additional_information',
  ScreenShotAndExternalSource = 'screen_shot_and_external_sources',
}

export enum SubmissionOrderEnum {
  Reporting = 'reporting',
  Jira = 'jira',
  Slack = 'slack',
}

export enum IntegrationsEnum {
  JIRA = 'Jira',
  Slack = 'Slack',
  Attachments = 'Attachments',
}
