// Prints the figures by which we notice that Zunto has become heavier or slower.
import {spawn} from 'node:child_process'
import {existsSync, readdirSync, readFileSync, statSync} from 'node:fs'
import {createRequire} from 'node:module'
import {join} from 'node:path'
import {gzipSync} from 'node:zlib'
import {chromium} from '@playwright/test'
import {visitHome} from './homeSpeed.mjs'
import {installBrowser, root} from './install.mjs'
import {visitSpend} from './spendSpeed.mjs'

const require = createRequire(import.meta.url)
const files = (folder) =>
  existsSync(folder)
    ? readdirSync(folder, {recursive: true})
        .map((name) => join(folder, name))
        .filter((path) => statSync(path).isFile())
    : []
const kB = (bytes) => `${Math.round(bytes / 1000)} kB`
/**
 * Sizes don't depend on the machine: a quarter above today's, as room for what is still to come. In kB. Times do:
 * many times those of a quiet one, so that no load fails a run, and what has got stuck does. In ms.
 */
const LIMITS = {
  firstScript: 2900,
  byteCode: 13_000,
  firstScreen: 60_000,
  opening: 10_000,
  home: 15_000,
  newTab: 30_000,
  tab: 5000,
  stack: 10_000,
}
const refuseOver = (limit, value, name, unit) => {
  if (value <= limit) return
  console.error(`${name.trim()}: more than ${limit} ${unit}`)
  process.exitCode = 1
}
/** Each figure is the median of so many. */
const VISITS = 3
const median = (numbers) => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)]
const print = (name, value) => console.log(`${name.padEnd(56)} ${value}`)
const printTime = (name, time, limit) => {
  print(name, `${Math.round(time)} ms`)
  refuseOver(limit, time, name, 'ms')
}

const skippedComponents = () => {
  const babel = require('@babel/core')
  const skipped = []
  let compiled = 0
  for (const filename of files(join(root, 'src')).filter((name) =>
    /(?<!\.test|\.stories)\.tsx?$/.test(name),
  )) {
    const logEvent = (_, event) => {
      if (event.kind === 'CompileSuccess') compiled += 1
      else if (event.kind === 'CompileError' || event.kind === 'CompileSkip')
        skipped.push(
          `${filename.slice(root.length + 1)}: ${event.detail?.reason ?? event.detail?.options?.reason ?? event.reason ?? event.kind}`,
        )
    }
    babel.transformSync(readFileSync(filename, 'utf8'), {
      filename,
      configFile: false,
      babelrc: false,
      code: false,
      parserOpts: {plugins: ['typescript', ...(filename.endsWith('x') ? ['jsx'] : [])]},
      plugins: [['babel-plugin-react-compiler', {panicThreshold: 'none', logger: {logEvent}}]],
    })
  }
  return {compiled, skipped: [...new Set(skipped)]}
}

/** On any free port: somebody may be working beside us. */
const startSandbox = () =>
  new Promise((done, fail) => {
    const child = spawn(
      process.execPath,
      [join(root, 'node_modules/tsx/dist/cli.mjs'), 'sandbox/server.ts'],
      {cwd: root, env: {...process.env, PORT: '0'}, stdio: ['ignore', 'pipe', 'inherit']},
    )
    const stop = () => child.kill()
    child.stdout.on('data', (text) => {
      const [address] = /http:\S+/.exec(text) ?? []
      if (address) done({address, stop})
    })
    child.on('exit', () => fail(new Error('The sandbox did not start')))
  })

/**
 * A page of its own in a Chromium slowed down four times, or not at all. Only its main thread is: what is compiled beside
 * that costs nothing here, as it does on a slow device.
 */
const slowPage = async (browser, rate = 4) => {
  const context = await browser.newContext({viewport: {width: 375, height: 812}, hasTouch: true})
  const page = await context.newPage()
  // A person has no console open, and every line costs the page the time to tell us of it.
  await page.addInitScript(() => (console.log = () => {}))
  const session = await context.newCDPSession(page)
  await session.send('Emulation.setCPUThrottlingRate', {rate})
  return page
}

/** From the request for the page until its buttons are drawn, and until the splash has uncovered them. */
const firstScreen = async (browser, address) => {
  const visits = []
  for (let run = 0; run < VISITS; run += 1) {
    const page = await slowPage(browser)
    await page.goto(address, {waitUntil: 'commit'})
    visits.push(
      await page.evaluate(
        () =>
          new Promise((done) => {
            const isInReach = (button) => {
              const {x, y, width, height} = button.getBoundingClientRect()
              return button.contains(document.elementFromPoint(x + width / 2, y + height / 2))
            }
            let drawn
            const look = () => {
              const buttons = [...document.querySelectorAll('[role=button]')]
              if (buttons.length) drawn ??= performance.now()
              if (buttons.some(isInReach)) done({drawn, inReach: performance.now()})
              else requestAnimationFrame(look)
            }
            look()
          }),
      ),
    )
    await page.context().close()
  }
  return (name) => median(visits.map((visit) => visit[name]))
}

/** What the page names itself has to come before anything is drawn; the rest comes while people look at it. */
const scripts = async (browser, address) => {
  const named = await fetch(address).then((response) => response.text())
  const page = await slowPage(browser)
  const bodies = []
  page.on('response', (response) => {
    if (response.request().resourceType() !== 'script') return
    const isFirst = named.includes(new URL(response.url()).pathname)
    // One that comes as the page closes is nobody's any more.
    bodies.push(
      response.body().then(
        (body) => ({isFirst, body}),
        () => ({isFirst, body: Buffer.alloc(0)}),
      ),
    )
  })
  await page.goto(address)
  await page.getByRole('button').first().waitFor()
  await page.waitForLoadState('networkidle')
  const all = await Promise.all(bodies)
  await page.context().close()
  const sizes = (isFirst) => {
    const own = all.filter((script) => script.isFirst === isFirst).map(({body}) => body)
    const sum = (size) => kB(own.reduce((total, body) => total + size(body), 0))
    return `${sum((body) => body.length)}, compressed ${sum((body) => gzipSync(body).length)}`
  }
  const first = all.filter(({isFirst}) => isFirst).reduce((total, {body}) => total + body.length, 0)
  refuseOver(LIMITS.firstScript, first / 1000, 'Script that the first screen waits for', 'kB')
  return {first: sizes(true), later: sizes(false)}
}

/** From a press until the heading that it leads to is drawn: a task that a frame asks for runs right after it. */
const pressToHeading = (page, button, heading, role = 'button') =>
  page.evaluate(
    ([button, heading, role]) =>
      new Promise((done, fail) => {
        const named = (role, name) =>
          [...document.querySelectorAll(`[role=${role}]`)].find(
            (element) =>
              (element.getAttribute('aria-label') ?? element.textContent).includes(name) &&
              element.checkVisibility({visibilityProperty: true}),
          )
        const start = performance.now()
        const elapsed = () => performance.now() - start
        const look = () => {
          if (named('heading', heading)) setTimeout(() => done(elapsed()))
          else if (elapsed() > 30_000) fail(new Error(`"${button}" led to no "${heading}"`))
          else requestAnimationFrame(look)
        }
        named(role, button).click()
        look()
      }),
    [button, heading, role],
  )

const openingScreen = async (browser, address) => {
  const times = []
  for (let run = 0; run < VISITS; run += 1) {
    const page = await slowPage(browser)
    await page.goto(address)
    const button = 'create a parent account'
    await page.getByRole('button', {name: button}).waitFor()
    await page.waitForTimeout(1500)
    times.push(await pressToHeading(page, button, 'KIDS GET SMARTER'))
    await page.context().close()
  }
  return median(times)
}

const homeFigures = async (browser, address) => {
  const visits = []
  for (let run = 0; run < VISITS; run += 1) {
    const page = await slowPage(browser)
    visits.push(await visitHome(page, address, pressToHeading))
    await page.context().close()
  }
  return (name) => Math.round(median(visits.map((visit) => visit[name])))
}

/** The quietest of three runs: whatever else the machine does only adds late frames. */
const spendFigures = async (browser, address) => {
  const visits = []
  for (let run = 0; run < VISITS; run += 1) {
    const page = await slowPage(browser, 1)
    visits.push(await visitSpend(page, address))
    await page.context().close()
  }
  return visits.toSorted((a, b) => a.lateFrames - b.lateFrames)[0]
}

const sandbox = await startSandbox()
const browser = await chromium.launch({executablePath: installBrowser()})
try {
  const {first, later} = await scripts(browser, sandbox.address)
  print('Script that the first screen waits for', first)
  print('Script that comes while people look at it', later)
  for (const path of files(join(root, '.cache/phones')).filter((name) => name.endsWith('.hbc'))) {
    const name = `Byte code for ${path.includes('android') ? 'Android' : 'iOS'}`
    print(name, kB(statSync(path).size))
    refuseOver(LIMITS.byteCode, statSync(path).size / 1000, name, 'kB')
  }
  const screen = await firstScreen(browser, sandbox.address)
  console.log('First screen, Chromium slowed down four times')
  printTime('  Drawn', screen('drawn'), LIMITS.firstScreen)
  printTime('  In reach, once the splash has gone', screen('inReach'), LIMITS.firstScreen)
  printTime(
    'Opening a screen, Chromium slowed down four times',
    await openingScreen(browser, sandbox.address),
    LIMITS.opening,
  )
  const home = await homeFigures(browser, sandbox.address)
  console.log('Ten children and 5,000 transactions, Chromium slowed down four times')
  printTime('  Home after the family has come', home('home'), LIMITS.home)
  print('  Cards that one new balance draws again', home('cards'))
  printTime('  Showing a tab for the first time', home('newTab'), LIMITS.newTab)
  printTime('  Showing it again', home('tab'), LIMITS.tab)
  printTime('  Opening a stack for the first time', home('stack'), LIMITS.stack)
  const spend = await spendFigures(browser, sandbox.address)
  console.log('Scrolling through 5,000 transactions, at full speed')
  print('  Frames over 34 ms, and the longest', `${spend.lateFrames}, ${Math.round(spend.longestFrame)} ms`)
  print('  Longest work without a break, on a quiet machine', `${Math.round(spend.longestTask)} ms`)
  print('  Rows that a reaction draws again', spend.rows)
  const {compiled, skipped} = skippedComponents()
  print(
    'Components and hooks that React Compiler skipped',
    `${skipped.length} of ${compiled + skipped.length}`,
  )
  for (const reason of skipped) console.log(`  ${reason}`)
} finally {
  await browser.close()
  sandbox.stop()
}
