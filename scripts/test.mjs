// npm test: installs what is missing and runs every check; ends with one line that counts them.
import {spawn} from 'node:child_process'
import {createServer} from 'node:net'
import {join} from 'node:path'
import {installBrowser, installPackages, root, say} from './install.mjs'

installPackages()
const browser = installBrowser()

/** Somebody may be working beside us. */
const freePort = () =>
  new Promise((done) => {
    const probe = createServer().listen(0, () => {
      const {port} = probe.address()
      probe.close(() => done(port))
    })
  })

const bin = (path) => [process.execPath, join(root, 'node_modules', path)]
const env = {
  ...process.env,
  CI: '1',
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  PORT: String(await freePort()),
  ...(browser && {CHROMIUM: browser}),
}
/** One after the other; those in a list of their own run side by side. */
const STEPS = [
  [
    {name: 'Types, for the browser', command: [...bin('typescript/bin/tsc'), '-p', 'tsconfig.web.json']},
    {name: 'Types, for Android', command: [...bin('typescript/bin/tsc'), '-p', 'tsconfig.android.json']},
    {name: 'Types, for iOS', command: [...bin('typescript/bin/tsc'), '-p', 'tsconfig.ios.json']},
    {name: 'Native classes', command: [process.execPath, 'scripts/phone/classes.mjs']},
    {
      name: 'Lint and import cycles',
      command: [...bin('oxlint/bin/oxlint'), '-c', 'oxlint.config.mjs', '--quiet'],
    },
    {name: 'Formatting', command: [...bin('prettier/bin/prettier.cjs'), '--check', '.']},
  ],
  {
    name: 'Fast tests',
    command: bin('jest/bin/jest.js'),
    counts: /^Tests:\s+(?:(\d+) failed, )?(?:\d+ skipped, )?(\d+) passed/m,
  },
  {name: 'The browser bundle', command: [process.execPath, 'scripts/web-build.mjs']},
  {
    name: 'Journeys in the browser',
    command: [...bin('@playwright/test/cli.js'), 'test'],
    counts: /^\s+(\d+) passed/m,
    countsFailed: /^\s+(\d+) failed/m,
  },
  {
    name: 'The bundles for Android and iOS',
    command: [
      ...bin('expo/bin/cli'),
      'export',
      '-p',
      'android',
      '-p',
      'ios',
      '--output-dir',
      '.cache/phones',
    ],
    // Hundreds of pictures, one a line.
    isQuiet: true,
  },
  [
    {name: 'The start on a phone', command: [process.execPath, 'scripts/phone/start.mjs']},
    // What hangs has failed, and must not hold up the run.
    {name: 'Speed', command: [process.execPath, 'scripts/speed.mjs'], minutes: 8},
  ],
]

const run = ({command, minutes, isQuiet}) =>
  new Promise((done) => {
    const child = spawn(command[0], command.slice(1), {cwd: root, env, stdio: ['ignore', 'pipe', 'pipe']})
    let output = ''
    for (const stream of [child.stdout, child.stderr])
      stream.on('data', (data) => {
        output += data
        if (!isQuiet) process.stdout.write(data)
      })
    const giveUp = () => {
      child.kill('SIGKILL')
      console.log(`\nGiven up: it took more than ${minutes} minutes`)
      // A browser that it leaves behind would hold its output open.
      done({code: 1, output})
    }
    const limit = minutes && setTimeout(giveUp, minutes * 60_000)
    child.on('close', (code) => {
      clearTimeout(limit)
      done({code, output})
    })
  })

const LINES_OF_A_FAILURE = 120
let passed = 0
let failed = 0
const broken = []
const check = async (step) => {
  say(step.name)
  const begun = Date.now()
  const {code, output} = await run(step)
  // eslint-disable-next-line no-control-regex
  const plain = output.replace(/\u001b\[[0-9;]*m/g, '')
  const found = step.counts ? plain.match(step.counts) : undefined
  const failures = step.countsFailed
    ? plain.match(step.countsFailed)?.[1]
    : found?.length === 3
      ? found[1]
      : 0
  passed += step.counts ? Number(found?.at(-1) ?? 0) : code === 0 ? 1 : 0
  failed += Number(failures ?? 0) || (code === 0 ? 0 : 1)
  if (code !== 0) broken.push({name: step.name, end: plain.trimEnd().split('\n').slice(-LINES_OF_A_FAILURE)})
  console.log(`${code === 0 ? '✔' : '✖'} ${step.name} (${Math.round((Date.now() - begun) / 1000)} s)`)
}

for (const steps of STEPS) await Promise.all([steps].flat().map(check))

// Once more at the end, where it is looked for first.
for (const {name, end} of broken) console.log(`\n✖ ${name} ended with:\n${end.join('\n')}`)
console.log(`\n${passed} passed, ${failed} failed`)
process.exit(broken.length ? 1 : 0)
