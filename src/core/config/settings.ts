import {readBuildSettings} from './buildSettings'

const defaults = {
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
}

type ChatKey = 'SUPPORT_CHAT_APP_ID' | 'SUPPORT_CHAT_ANDROID_KEY' | 'SUPPORT_CHAT_IOS_KEY'

/** How people reach us and where our documents stand; a build may replace any of them. */
export const settings: Readonly<typeof defaults & Partial<Record<ChatKey, string>>> = {
  ...defaults,
  ...readBuildSettings(),
}
