import type {ExpoConfig} from 'expo/config'

/**
 * Settings that a build takes from environment variables of the same name. The application reads them from `Config`
 * in src/core/config, where their defaults stand.
 */
const SETTINGS = [
  'ORIGIN',
  'ENV',
  'PREFIX',
  'MINIMUM_APP_VERSION',
  'IS_STORYBOOK',
  'IS_WEB',
  'PHONE',
  'E2E_TEST',
  'SENTRY_DSN',
  'SEGMENT_ANALYTICS_SOURCE_KEY',
  'APPSFLYER_DEV_KEY',
  'IOS_APP_ID',
  'CLOUDFRONT',
  'CONTENTFUL_ORIGIN',
  'CONTENTFUL_SPACE',
  'CONTENTFUL_ACCESS_TOKEN',
  'CONTENTFUL_PREVIEW_TOKEN',
  'TRIVIA_ORDER_ID',
  'GOOGLE_PLACES_API_KEY',
  'PLACES_URL',
  'JIRA_DOMAIN',
  'JIRA_HELP_SITE',
  'SLACK_API',
  'ZUNTO_WEBSITE',
  'SUPPORT_EMAIL',
  'SAMPLE_EMAIL',
  'SUPPORT_PHONE',
  'HELP_CENTRE_URL',
  'APP_TERMS_URL',
  'CARD_TERMS_URL',
  'PRIVACY_POLICY_URL',
  'ANDROID_STORE_ID',
  'SUPPORT_CHAT_PAGE',
  'SUPPORT_CHAT_APP_ID',
  'SUPPORT_CHAT_ANDROID_KEY',
  'SUPPORT_CHAT_IOS_KEY',
] as const
export type Setting = (typeof SETTINGS)[number]

const settings = Object.fromEntries(
  SETTINGS.filter((name) => process.env[name] !== undefined).map((name) => [name, process.env[name]]),
)

const {
  UPDATES_URL,
  UPDATES_CERTIFICATE,
  BRANCH_KEY,
  BRANCH_DOMAIN,
  SENTRY_AUTH_TOKEN,
  SENTRY_ORG,
  SENTRY_PROJECT,
  GOOGLE_SERVICES_FILE,
  IOS_GOOGLE_SERVICES_FILE,
  WALLET_PROVISIONING,
} = process.env

/** Phones slant no face by themselves: each comes with its italics, under the name that styles give it. */
const faces = {'Nunito-Regular': '400Regular', 'Nunito-Bold': '700Bold', 'Nunito-Black': '900Black'}
const fontFile = (face: string) => `./node_modules/@expo-google-fonts/nunito/${face}/Nunito_${face}.ttf`
const fonts = {
  ios: {fonts: Object.values(faces).flatMap((face) => [fontFile(face), fontFile(`${face}_Italic`)])},
  android: {
    fonts: Object.entries(faces).map(([fontFamily, face]) => ({
      fontFamily,
      // Styles name the family alone, which asks for the usual weight.
      fontDefinitions: [
        {path: fontFile(face), weight: 400},
        {path: fontFile(`${face}_Italic`), weight: 400, style: 'italic'},
      ],
    })),
  },
}

/** Links that start with `PREFIX` open the application, once their host names it as its own. */
const linkStart = settings.PREFIX?.startsWith('https://') ? new URL(settings.PREFIX) : undefined
const LINKED_PAGES = ['signin', 'childacceptinvite']

/** Hosts whose links open the application, and on Android the pages that do: on the attribution service's, all. */
const linkedHosts = [
  ...(linkStart
    ? [{host: linkStart.host, pages: LINKED_PAGES.map((page) => new URL(page, linkStart).pathname)}]
    : []),
  ...(BRANCH_DOMAIN ? [{host: BRANCH_DOMAIN, pages: ['/']}] : []),
]

/** Updates are taken only when the build can check who signed them. The update gate does the asking. */
const updates: ExpoConfig['updates'] =
  UPDATES_URL && UPDATES_CERTIFICATE
    ? {
        url: UPDATES_URL,
        codeSigningCertificate: UPDATES_CERTIFICATE,
        codeSigningMetadata: {keyid: 'main', alg: 'rsa-v1_5-sha256'},
        checkAutomatically: 'NEVER',
      }
    : {enabled: false}

/** For the services that the build has an account with. */
const servicePlugins: NonNullable<ExpoConfig['plugins']> = []
if (IOS_GOOGLE_SERVICES_FILE) servicePlugins.push('./modules/zunto-native/plugins/pushToken.js')
if (BRANCH_KEY)
  servicePlugins.push([
    './modules/zunto-native/plugins/attribution.js',
    {key: BRANCH_KEY, domain: BRANCH_DOMAIN},
  ])
// Sends each build's source maps to the error tracking: without them nobody can read a crash report.
if (SENTRY_AUTH_TOKEN)
  servicePlugins.push(['@sentry/react-native/expo', {organization: SENTRY_ORG, project: SENTRY_PROJECT}])

const config: ExpoConfig = {
  name: 'Zunto',
  slug: 'zunto',
  version: '5.2.0',
  scheme: 'zunto',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './assets/icon.png',
  platforms: ['android', 'ios', 'web'],
  ios: {
    bundleIdentifier: 'ca.zunto.app',
    supportsTablet: false,
    // Without it an iPhone has its system's push token, and not that of the push service.
    googleServicesFile: IOS_GOOGLE_SERVICES_FILE,
    // An empty list would still ask for Apple's permission.
    associatedDomains: linkedHosts.length ? linkedHosts.map(({host}) => `applinks:${host}`) : undefined,
    // Apple grants it to an account; a build that isn't allowed it can't be signed.
    ...(WALLET_PROVISIONING && {entitlements: {'com.apple.developer.payment-pass-provisioning': true}}),
    infoPlist: {
      NSCameraUsageDescription: 'Zunto takes pictures of your documents to verify your identity.',
      NSMicrophoneUsageDescription: 'Zunto lets you speak a message to our support team.',
      NSPhotoLibraryUsageDescription: 'Zunto lets you choose a profile picture.',
      NSFaceIDUsageDescription: 'Zunto lets you sign in with Face ID.',
      NSUserTrackingUsageDescription: 'This helps us reach more people like you.',
      // The store's page is opened only when the system says that it can be.
      LSApplicationQueriesSchemes: ['itms-apps'],
    },
  },
  android: {
    package: 'ca.zunto.app',
    allowBackup: false,
    // Without it no push token can be had.
    googleServicesFile: GOOGLE_SERVICES_FILE,
    adaptiveIcon: {foregroundImage: './assets/adaptive-icon.png', backgroundColor: '#feda4a'},
    permissions: [
      'CAMERA',
      'READ_MEDIA_IMAGES',
      'READ_EXTERNAL_STORAGE',
      'POST_NOTIFICATIONS',
      'USE_BIOMETRIC',
    ],
    blockedPermissions: [
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
      // Children use the application: it reads no identifier for advertisers.
      'com.google.android.gms.permission.AD_ID',
    ],
    intentFilters: linkedHosts.map(({host, pages}) => ({
      action: 'VIEW',
      autoVerify: true,
      data: pages.map((pathPrefix) => ({scheme: 'https', host, pathPrefix})),
      category: ['BROWSABLE', 'DEFAULT'],
    })),
  },
  plugins: [
    ['react-native-permissions', {iosPermissions: ['Camera', 'PhotoLibrary', 'AppTrackingTransparency']}],
    // It takes pictures only; why it needs the camera stands above.
    ['expo-camera', {recordAudioAndroid: false}],
    'react-native-email-link',
    'react-native-appsflyer',
    ['expo-notifications', {icon: './assets/notification-icon.png', color: '#feda4a'}],
    'expo-secure-store',
    ['expo-font', fonts],
    [
      'expo-splash-screen',
      {image: './assets/images/bootsplash_logo@3x.png', imageWidth: 114, backgroundColor: '#ffffff'},
    ],
    // The name that src/app/appRegistration gives the root.
    ['./modules/zunto-native/plugins/startedComponent.js', {name: 'ZuNto'}],
    './modules/zunto-native/plugins/ownBackupRules.js',
    './modules/zunto-native/plugins/mainActivity.js',
    ...servicePlugins,
  ],
  web: {bundler: 'metro', output: 'single', name: 'Zunto', favicon: './assets/favicon.png'},
  experiments: {reactCompiler: true},
  runtimeVersion: {policy: 'appVersion'},
  updates,
  extra: {settings},
}

export default config
