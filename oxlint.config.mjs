/** The folders of `src` as the README has them: each leans on those above it, except for the ones beside its name. */
const FOLDERS = {
  platform: [],
  core: [],
  'design-system': [],
  'feedback-reporter': [],
  store: [],
  routing: ['design-system', 'feedback-reporter'],
  overlays: ['feedback-reporter'],
  'onboarding-kit': ['feedback-reporter', 'store', 'routing'],
  components: ['feedback-reporter'],
  screens: [],
  navigation: ['feedback-reporter', 'onboarding-kit'],
  'component-catalogue': [],
  app: [],
}
const NAMES = Object.keys(FOLDERS)
/** How many steps up lead out of a folder depends on how deep in it a file lies. */
const DEPTHS = [0, 1, 2, 3, 4, 5]

/** These draw the platform's own texts, and tell each not to follow the phone's font size. */
const KITS = ['platform', 'design-system', 'feedback-reporter', 'onboarding-kit']
const message = 'Take Text or TextBox of the design system: the phone’s font size would break the layout.'
const nativeTexts = {
  name: 'react-native',
  importNames: ['Text', 'TextInput'],
  allowTypeImports: true,
  message,
}

const sandbox = {group: ['**/sandbox/**'], message: 'The application knows nothing of its sandbox.'}

const importsOf = (folder, depth) => {
  const closed = [...FOLDERS[folder], ...NAMES.slice(NAMES.indexOf(folder) + 1)].join('|')
  const others = {
    regex: `^(@|${'\\.\\./'.repeat(depth)}\\.\\.)/(${closed})(/|$)`,
    message: 'The README tells which folders this one leans on.',
  }
  return {patterns: [sandbox, others], paths: KITS.includes(folder) ? [] : [nativeTexts]}
}

export default {
  plugins: ['typescript', 'import', 'react'],
  categories: {correctness: 'error'},
  rules: {
    'import/no-cycle': ['error', {ignoreTypes: true}],
    'react/rules-of-hooks': 'error',
    'react/forbid-elements': ['error', {forbid: [{element: 'Animated.Text', message}]}],
    'no-unused-vars': ['error', {argsIgnorePattern: '^_', varsIgnorePattern: '^_'}],
  },
  ignorePatterns: ['node_modules', 'dist', '.cache', '.expo'],
  overrides: [
    ...NAMES.flatMap((folder) =>
      DEPTHS.map((depth) => ({
        files: [`src/${folder}/${'*/'.repeat(depth)}**`],
        rules: {'no-restricted-imports': ['error', importsOf(folder, depth)]},
      })),
    ),
    {files: KITS.map((folder) => `src/${folder}/**`), rules: {'react/forbid-elements': 'off'}},
    {
      files: ['**/*.test.ts', '**/*.test.tsx', '**/*.stories.tsx', 'src/store/testing/**'],
      rules: {'no-restricted-imports': ['error', {patterns: [sandbox]}]},
    },
    {
      files: ['sandbox/**', 'e2e/**', 'scripts/**', 'src/store/contract/**'],
      rules: {'no-restricted-imports': 'off', 'react/rules-of-hooks': 'off'},
    },
  ],
}
