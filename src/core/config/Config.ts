import type {Setting} from '../../../app.config'
import {readBuildSettings} from './buildSettings'

const defaults = {
  MINIMUM_APP_VERSION: '5.0.0',
  CONTENTFUL_SPACE: 'zunto',
  TRIVIA_ORDER_ID: 'triviaOrder',
  SUPPORT_EMAIL: 'support@zunto.example',
  SAMPLE_EMAIL: 'name@example.com',
  /** International digits, as a phone dials them. */
  SUPPORT_PHONE: '+18005550142',
  ZUNTO_WEBSITE: 'https://www.zunto.example',
  HELP_CENTRE_URL: 'https://www.zunto.example/faq',
  APP_TERMS_URL: 'https://www.zunto.example/app-terms',
  CARD_TERMS_URL: 'https://www.zunto.example/vql-terms',
  PRIVACY_POLICY_URL: 'https://www.vqlbank.example/privacy',
  /** Where the issue tracker explains itself. */
  JIRA_HELP_SITE: 'https://support.example',
  /** Base address of the chat workspace that testers' reports may go to. */
  SLACK_API: 'https://chat.example/api/',
  /** Base address of the place suggestions. */
  PLACES_URL: 'https://maps.googleapis.com/maps/api',
  ANDROID_STORE_ID: 'ca.zunto.app',
} satisfies Partial<Record<Setting, string>>

const settings: typeof defaults & Partial<Record<Setting, string>> = {...defaults, ...readBuildSettings()}

/**
 * The build's settings are texts. `IS_STORYBOOK` counts only as "true"; `IS_WEB` and `E2E_TEST` count with any text
 * at all.
 */
export const Config: Readonly<typeof settings & {isLessonPreview: boolean}> = {
  ...settings,
  /** A build in which the lessons' authors see what they write: every trivia is open, and nothing is saved. */
  isLessonPreview: !!settings.IS_WEB,
}
