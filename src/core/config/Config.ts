import {readBuildSettings} from './buildSettings'

type ConfigKey =
  | 'ORIGIN'
  | 'ENV'
  | 'PREFIX'
  | 'IS_STORYBOOK'
  | 'IS_WEB'
  | 'E2E_TEST'
  | 'SENTRY_DSN'
  | 'SEGMENT_ANALYTICS_SOURCE_KEY'
  | 'APPSFLYER_DEV_KEY'
  | 'IOS_APP_ID'
  | 'CLOUDFRONT'
  | 'CONTENTFUL_ORIGIN'
  | 'CONTENTFUL_ACCESS_TOKEN'
  | 'CONTENTFUL_PREVIEW_TOKEN'
  | 'GOOGLE_PLACES_API_KEY'
  | 'JIRA_DOMAIN'

const defaults = {
  MINIMUM_APP_VERSION: '5.0.0',
  CONTENTFUL_SPACE: 'zunto',
  TRIVIA_ORDER_ID: 'triviaOrder',
}

/**
 * Every value is the text that the build supplies. `IS_STORYBOOK` counts only as "true";
 * `IS_WEB` and `E2E_TEST` count with any text at all.
 */
export const Config: Readonly<typeof defaults & Partial<Record<ConfigKey, string>>> = {
  ...defaults,
  ...readBuildSettings(),
}
