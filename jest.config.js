const transformIgnorePatterns = [
  '/node_modules/(?!(react-native|@react-native|expo|@expo|@react-navigation|@sentry/react-native|redux|reselect|react-redux|decimal.js|@shopify|lottie-react-native|i18next|react-i18next|@intercom|@segment|uuid))',
]

const phone = {
  displayName: 'phone',
  preset: 'jest-expo/android',
  resolver: 'react-native-worklets/jest/resolver.js',
  setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/src/platform/testing/phonePackages.js'],
  setupFilesAfterEnv: ['<rootDir>/src/platform/testing/endTimers.js'],
  moduleNameMapper: {'^@/(.*)$': '<rootDir>/src/$1'},
  transformIgnorePatterns,
  testMatch: ['<rootDir>/src/**/*.test.ts', '<rootDir>/src/**/*.test.tsx'],
  testPathIgnorePatterns: ['\\.web\\.test\\.'],
}

const browser = {
  displayName: 'browser',
  preset: 'jest-expo/web',
  setupFiles: ['<rootDir>/src/platform/testing/browserPage.js'],
  moduleNameMapper: {'^@/(.*)$': '<rootDir>/src/$1'},
  transformIgnorePatterns,
  testMatch: ['<rootDir>/src/**/*.web.test.ts', '<rootDir>/src/**/*.web.test.tsx'],
}

const sandbox = {
  displayName: 'sandbox',
  testEnvironment: 'node',
  transform: {'\\.tsx?$': 'babel-jest'},
  transformIgnorePatterns,
  testMatch: ['<rootDir>/sandbox/**/*.test.ts', '<rootDir>/scripts/**/*.test.ts'],
}

module.exports = {
  projects: [phone, browser, sandbox],
  // Machines are busy; what hangs still fails. They also need more than half a second to free a worker's memory at the
  // end: Jest then speaks of a leak, though nothing is open.
  testTimeout: 120_000,
  // `--silent=false` shows what tests log.
  silent: true,
}
