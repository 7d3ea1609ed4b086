// Starts the application as a phone does, without one: generates the native project, runs the phone's bundle in its
// script engine under the name that the project starts, and fails when the first screen doesn't stand.
// Prints how many instructions that takes: the figure doesn't depend on how busy the machine is, so it shows by what
// a change makes the start heavier. `--modules` names what loading each module costs.
import {execFileSync, spawnSync} from 'node:child_process'
import {cpSync, mkdirSync, readdirSync, readFileSync, rmSync, symlinkSync, writeFileSync} from 'node:fs'
import {createRequire} from 'node:module'
import {join} from 'node:path'
import {installed, root} from '../install.mjs'

const require = createRequire(import.meta.url)
const room = join(root, '.cache/phone-start')
const FIRST_WORDS = 'Teaching kids real life money management skills'
/** In millions; close above what the start takes, since nothing else that the machine does changes the figure. */
const LIMIT = 225

const run = (command, args, options) =>
  execFileSync(command, args, {
    cwd: root,
    encoding: 'utf8',
    maxBuffer: 2 ** 28,
    stdio: ['ignore', 'pipe', 'pipe'],
    env: {...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1'},
    ...options,
  })
const expo = (args, cwd) => run(process.execPath, [join(root, 'node_modules/expo/bin/cli'), ...args], {cwd})

/** The name of the component that the generated Android project starts. */
const startedName = () => {
  const shell = join(room, 'shell')
  rmSync(shell, {recursive: true, force: true})
  mkdirSync(shell)
  symlinkSync(join(root, 'node_modules'), join(shell, 'node_modules'))
  for (const part of ['assets', 'modules', 'app.config.ts', 'package.json', 'tsconfig.json'])
    cpSync(join(root, part), join(shell, part), {recursive: true})
  expo(['prebuild', '--no-install', '-p', 'android'], shell)
  const sources = join(shell, 'android/app/src/main/java')
  const activity = readdirSync(sources, {recursive: true}).find((path) => path.endsWith('MainActivity.kt'))
  return /getMainComponentName\(\)[^"]*"([^"]+)"/.exec(readFileSync(join(sources, activity), 'utf8'))[1]
}

const bundle = join(room, 'bundle.js')

const buildBundle = () =>
  expo([
    ...['export:embed', '--platform', 'android', '--dev', 'false', '--minify', 'false'],
    ...['--entry-file', 'index.ts', '--bundle-output', bundle, '--sourcemap-output', `${bundle}.map`],
    ...['--assets-dest', join(room, 'assets')],
  ])

/**
 * The engine for computers is older than the one on phones and doesn't know all of today's language. What it does know
 * stays as it is: translated, the spreading of objects alone would be a sixth of the whole start.
 */
const NEWER = [
  ...['classes', 'block-scoping', 'async-to-generator', 'class-properties', 'private-methods'],
  ...['private-property-in-object', 'class-static-block', 'optional-catch-binding'],
  ...['logical-assignment-operators', 'numeric-separator', 'named-capturing-groups-regex'],
]
const translate = (source) =>
  require('@babel/core').transformSync(source, {
    babelrc: false,
    configFile: false,
    compact: true,
    sourceType: 'script',
    presets: [
      [
        '@babel/preset-env',
        {targets: {chrome: '60'}, modules: false, include: NEWER.map((name) => `transform-${name}`)},
      ],
    ],
  }).code

const engine = join(
  root,
  'node_modules/hermes-engine-cli',
  {linux: 'linux64-bin', darwin: 'osx-bin', win32: 'win64-bin'}[process.platform],
)

/** Makes a script ready for the engine; what it returns runs it there. */
const compile = (script) => {
  const path = join(room, 'start.js')
  writeFileSync(path, script)
  run(join(engine, 'hermesc'), ['-w', '-O', '-emit-binary', '-out', `${path}.hbc`, path])
  return [join(engine, 'hermes'), `${path}.hbc`]
}
const play = ([hermes, ...options]) => run(hermes, options)

/** Instructions can be counted only where Valgrind is installed. */
const count = (command) => {
  const counter = installed('valgrind')
  if (!counter) return {output: play(command)}
  const log = join(room, 'valgrind.txt')
  const options = ['--tool=callgrind', '--callgrind-out-file=/dev/null', `--log-file=${log}`]
  const {stdout} = spawnSync(counter, [...options, ...command], {encoding: 'utf8', maxBuffer: 2 ** 28})
  return {output: stdout, millions: Number(/Collected : (\d+)/.exec(readFileSync(log, 'utf8'))[1]) / 1e6}
}

mkdirSync(room, {recursive: true})
buildBundle()
const device = readFileSync(join(root, 'scripts/phone/device.js'), 'utf8')
const settings = {MINIMUM_APP_VERSION: '5.0.0'}
const manifest = JSON.stringify({name: 'Zunto', slug: 'zunto', version: '5.2.0', extra: {settings}})
const before = translate(`globalThis.phoneManifest = ${JSON.stringify(manifest)};${device}`)
const source = readFileSync(bundle, 'utf8')
const application = translate(source)
const start = `startPhone(${JSON.stringify(startedName())})`

const {output, millions} = count(compile([before, application, start].join('\n')))
const stands = output.includes(FIRST_WORDS)
if (!stands) console.error(`On a phone the first screen doesn't stand:\n${output.slice(0, 4000)}`)
else if (millions)
  console.log(`${Math.round(millions)} million instructions until a phone's first screen stands`)
else console.log("A phone's first screen stands; install Valgrind to see how much work that is")
if (!stands || millions > LIMIT) process.exitCode = 1
if (millions > LIMIT) console.error(`More than ${LIMIT} million: --modules names what became heavy`)

if (process.argv.includes('--modules')) {
  const {listModules} = await import('./modules.mjs')
  listModules({
    source,
    map: `${bundle}.map`,
    measure: (notes) => {
      const result = "print('MODULES ' + JSON.stringify(loadedModules))"
      const [hermes, code] = compile([before, notes, application, start, result].join('\n'))
      // A pause of the garbage collector would be put down to whichever module is loading.
      const command = [hermes, '-gc-alloc-young=false', code]
      return () => JSON.parse(/^MODULES (.*)$/m.exec(play(command))[1])
    },
  })
}
