import {execFileSync, spawnSync} from 'node:child_process'
import {createHash} from 'node:crypto'
import {existsSync, mkdirSync, readFileSync, writeFileSync} from 'node:fs'
import {dirname, join} from 'node:path'
import {fileURLToPath} from 'node:url'

export const root = dirname(dirname(fileURLToPath(import.meta.url)))
const npm = process.platform === 'win32' ? 'npm.cmd' : 'npm'

export const say = (text) => console.log(`\n▸ ${text}`)

export const fail = (text) => {
  console.error(`\n✖ ${text}`)
  process.exit(1)
}

const checkNode = () => {
  const [major, minor] = process.versions.node.split('.').map(Number)
  if (major < 20 || (major === 20 && minor < 19))
    fail(`Zunto needs Node 20.19 or newer; this is ${process.versions.node}.`)
}

/** Installs the packages when the lock file has changed since the last time. */
export const installPackages = () => {
  checkNode()
  const lock = createHash('sha256')
    .update(readFileSync(join(root, 'package-lock.json')))
    .digest('hex')
  const mark = join(root, 'node_modules', '.installed-lock')
  if (existsSync(mark) && readFileSync(mark, 'utf8') === lock) return
  say('Installing packages (once; this takes a minute or two)')
  const {status} = spawnSync(npm, ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: 'inherit',
  })
  if (status !== 0) fail('The packages could not be installed. Is the network reachable? npm said why above.')
  mkdirSync(dirname(mark), {recursive: true})
  writeFileSync(mark, lock)
}

/** Where the first of some programs is, if the machine has one of them. */
export const installed = (...names) => {
  for (const name of names) {
    try {
      return execFileSync('sh', ['-c', `command -v ${name}`], {encoding: 'utf8'}).trim()
    } catch {
      // not this one
    }
  }
  return undefined
}

/** The one without windows needs half the work of the others. */
const HEADLESS = 'chromium-headless-shell'

const findBrowser = () =>
  process.env.CHROMIUM ??
  installed(HEADLESS, 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable')

/** The journeys need a Chromium: the system's own, a Debian package, or the one Playwright brings. */
export const installBrowser = () => {
  const found = findBrowser()
  if (found) return found
  say('Installing a browser for the journeys')
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    const install = 'apt-get install -y -qq'
    spawnSync('sh', ['-c', `apt-get update -qq && { ${install} ${HEADLESS} || ${install} chromium; }`], {
      stdio: ['ignore', 'ignore', 'inherit'],
    })
    const installed = findBrowser()
    if (installed) return installed
  }
  const {status} = spawnSync(npm, ['exec', 'playwright', 'install', 'chromium'], {
    cwd: root,
    stdio: 'inherit',
  })
  if (status !== 0) fail('No browser could be installed. Install Chromium, or name one in CHROMIUM.')
  return undefined
}
