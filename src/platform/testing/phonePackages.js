/**
 * Fast tests run the phones' forms in Node, where the packages' native halves are missing.
 * These stand-ins keep what they are given and answer like a device without the feature.
 */
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)

// The Map lives as long as the mocked module, so what one test stores is still there for the next
// one that uses the same module.
jest.mock('expo-secure-store', () => {
  const items = new Map()
  const checked = (key) => {
    // A key such as `a:b` throws here unless it has been encoded first, which `secureStore` does
    // by making it `a_3a_b`. An empty key throws as well.
    if (!/^[\w.-]+$/.test(key)) throw new Error(`Invalid key: ${key}`)
    return key
  }
  return {
    // Turns the Map's undefined for a missing item into null, and leaves an empty text as it is.
    getItemAsync: async (key) => items.get(checked(key)) ?? null,
    setItemAsync: async (key, value) => void items.set(checked(key), value),
    deleteItemAsync: async (key) => void items.delete(checked(key)),
  }
})

jest.mock('expo-crypto', () => ({randomUUID: () => require('node:crypto').randomUUID()}))

// Keeps the rest of the real module and fixes only the Android id, so that it is the same in every
// run.
jest.mock('expo-application', () => ({
  ...jest.requireActual('expo-application'),
  getAndroidId: () => 'test-device',
}))

jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'))

jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
)

// A string as a component renders as an element of that name, so its props can be looked at
// without native code. `__esModule` makes a default import get that string.
jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: 'DateTimePicker',
  DateTimePickerAndroid: {open: jest.fn(), dismiss: jest.fn()},
}))

jest.mock('react-native-webview', () => ({WebView: 'WebView'}))

jest.mock('react-native-pdf', () => 'Pdf')

jest.mock('react-native-permissions', () => {
  // Answers any permission's name with itself: `PERMISSIONS.IOS.CAMERA` is `CAMERA`, without a
  // list to keep up.
  const names = new Proxy({}, {get: (_names, name) => name})
  return {
    PERMISSIONS: {IOS: names, ANDROID: names},
    RESULTS: {
      UNAVAILABLE: 'unavailable',
      DENIED: 'denied',
      LIMITED: 'limited',
      GRANTED: 'granted',
      BLOCKED: 'blocked',
    },
    check: jest.fn(async () => 'unavailable'),
    request: jest.fn(async () => 'unavailable'),
  }
})

// Without a sensor and without keys, signing resolves with `success: false` instead of rejecting,
// so callers have to look at the result.
jest.mock('@sbaiahmed1/react-native-biometrics', () => ({
  isSensorAvailable: jest.fn(async () => ({available: false})),
  getKeyAttributes: jest.fn(async () => ({exists: false})),
  createKeys: jest.fn(async () => ({publicKey: ''})),
  deleteKeys: jest.fn(async () => ({success: true})),
  signWithOptions: jest.fn(async () => ({success: false})),
}))

// Asking for permission changes nothing: it stays refused unless a test gives these functions
// another answer.
jest.mock('expo-notifications', () => ({
  IosAuthorizationStatus: {PROVISIONAL: 3},
  getPermissionsAsync: jest.fn(async () => ({granted: false})),
  requestPermissionsAsync: jest.fn(async () => ({granted: false})),
  getDevicePushTokenAsync: jest.fn(async () => ({data: ''})),
  addNotificationReceivedListener: jest.fn(() => ({remove: () => {}})),
}))

// What a phone's views know of their places. Here none has another text beside it.
Object.assign(require('@react-native/jest-preset/jest/MockNativeMethods').default, {
  // In the DOM, 4 means that the other node follows this one.
  compareDocumentPosition: () => 4,
  contains: () => false,
  children: [],
})

// On a busy machine the library's second is over before the sandbox has answered.
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native')
  // Holds for `waitFor` and the `findBy` queries, and is set when a test first loads the library.
  library.configure({asyncUtilTimeout: 20_000})
  return library
})

// Puts the module straight into Expo's table of native modules, so it has to be there before code
// looks it up. Its functions touch no files: `getThumbnail` for `a` just answers `a.jpg`.
globalThis.expo.modules.FeedbackReporter = {
  TemporaryDirectoryPath: '/cache/feedback-reporter',
  addListener: jest.fn(() => ({remove: () => {}})),
  startListener: jest.fn(async () => {}),
  stopListener: jest.fn(async () => {}),
  captureRef: jest.fn(async () => {}),
  zipBreadcrumbs: jest.fn(async (path) => ({path, content: 'UEs='})),
  writeFile: jest.fn(async () => {}),
  clearTmpDirectory: jest.fn(async () => {}),
  uploadFiles: jest.fn(async () => ({status: 200, body: '{"ok":true}'})),
  getThumbnail: jest.fn(async (path) => ({path: `${path}.jpg`})),
  share: jest.fn(async () => {}),
}
