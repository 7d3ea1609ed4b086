/*
 * Puts each journey through the app once undisturbed, then again with one call going wrong at a
 * time, and gathers what people would notice. The first run tells which calls the journey makes;
 * they are paired with the disturbances that fit them, and the pairs form a queue that a few
 * runners empty. A run builds a sandbox world and a browser context of its own, signs in,
 * prepares, waits for quiet, arms the trouble and only then drives the steps. Its faults come from
 * the drive, from deeds done too seldom or too often, and from uncaught errors.
 */
import {randomUUID} from 'node:crypto'
import {expect, test, type Browser, type Request} from '@playwright/test'
import type {LoggedRequest, NextAnswer} from '../../sandbox/worlds/traffic'
import {rememberOnDevice} from '../support/deviceFlags'
import {SandboxWorld} from '../support/SandboxWorld'
import {passFirstLaunch, signInAs} from '../support/test'
import {drive, listen} from './drive'
import {journeys, type Journey} from './journeys'

/**
 * Key in both tables below and compared by name in the filters, so it has to be one constant.
 */
const LEAVING = 'Back, while it is under way'

/** What can befall a call. */
const DISTURBANCES = {
  refused: {status: 422, body: {message: 'The sandbox has been told to refuse this.'}},
  'cut off': {losesAnswer: true},
  delayed: {delay: 3000},
  doubled: {delay: 2000},
  [LEAVING]: {delay: 3000},
  'done, then 500': {status: 500, body: {statusCode: 500, message: 'Internal server error'}, doneAfter: 0},
  'done, then {}': {status: 200, body: {}, doneAfter: 0},
  'done late, after a 504': {status: 504, doneAfter: 4000},
  expired: {expiresTokens: true},
} satisfies Record<string, Partial<NextAnswer>>

/**
 * "satisfies" keeps the literal keys, so a new entry above joins the sweep by itself; an
 * annotation would widen them to string.
 */
type Disturbance = keyof typeof DISTURBANCES

/** Nothing happens twice by being read twice, nor at all by being read. */
const FOR_CHANGES: Disturbance[] = ['doubled', 'done, then 500', 'done, then {}', 'done late, after a 504']

interface Trouble {
  method: string
  /**
   * A pattern with ":id" in it, as patternOf gives it or a deed spells it, never the path of one
   * real request.
   */
  path: string
  how: Disturbance
}

/**
 * Runs side by side within one test. They multiply with Playwright's workers: 2 workers with 2
 * runs each keep up to four worlds going.
 */
const AT_ONCE = Number(process.env.SWEEP_AT_ONCE ?? 2)
/** "cut off: GET /tasks" repeats one finding. */
const CASES = new RegExp(process.env.SWEEP_CASES ?? '')
/** Only the deeds that the journeys name, without a first run that tells what else they ask for. */
const ONLY_DEEDS = !!process.env.SWEEP_DEEDS

/** "/users/2f1c…/allowance" is "/users/:id/allowance", and one picture stands for all. */
const patternOf = (path: string) => path.replace(/\/([\w-]+\.\w+|(?=[^/]*\d)[\w-]{4,})(?=\/|$)/g, '/:id')

/**
 * Only the path is turned into a pattern, so "/users/2f1c/allowance" matches
 * "/users/:id/allowance", while a pattern that held a real id would match nothing.
 */
const matches = (pattern: string, path: string) => patternOf(path) === pattern

/**
 * What a person does while the troubled call is still pending. The 500 ms replace the context's 30
 * seconds, so a button that can't be pressed again doesn't hold up the run.
 */
const IMPATIENCE: {[how in Disturbance]?: NonNullable<Parameters<typeof drive>[2]['impatience']>['act']} = {
  doubled: (pressed) => pressed.click({timeout: 500}),
  [LEAVING]: (_pressed, page) => page.goBack(),
}

/** Only what people would notice: settings and statistics go their own way, and the bank's page isn't ours. */
const isOfJourney = ({path, method}: LoggedRequest) =>
  method !== 'OPTIONS' &&
  !/^\/(config|analytics|v1|assets|bank|browser-cookie\/user-cookie\/|profile-images)\b/.test(path)

/** What the screen before still asks for belongs to that screen. */
const countWhenQuiet = async (world: SandboxWorld) => {
  const count = async () => (await world.requests()).length
  // No count is -1, so at least one wait takes place. Counts of 5, 7 and 7 return 7 after two
  // waits.
  let before = -1
  let now = await count()
  while (before !== now) {
    before = now
    await new Promise((done) => setTimeout(done, 1200))
    now = await count()
  }
  return now
}

const run = async (browser: Browser, baseURL = '', journey: Journey, trouble?: Trouble) => {
  const {
    recipe,
    who,
    prepare,
    steps,
    otherEnd,
    isRefusedSilently = false,
    deeds = [],
    mayRepeat = false,
    endsWhenRefused = false,
  } = journey
  // The random key keeps worlds apart while several runs share one server.
  const world = new SandboxWorld(baseURL, randomUUID())
  await world.make({timeZone: 'America/Toronto', ...recipe})
  const context = await browser.newContext(test.info().project.use)
  const uncaught: string[] = []
  try {
    // Set before any page opens, so that the very first request carries the key.
    await context.addCookies([{name: 'sandbox-world', value: world.key, url: baseURL}])
    context.setDefaultTimeout(30_000)
    const page = await context.newPage()
    page.on('pageerror', ({message}) => uncaught.push(`uncaught: ${message}`))
    await listen(page)
    if (who) await signInAs(page, world, who)
    else {
      await passFirstLaunch(page)
      await rememberOnDevice(page)
      await page.goto('/signin')
    }
    await prepare?.(page, world)
    // Taken after signing in and preparing: whatever was asked until here is cut from "sent"
    // below, and can't use up the trouble that is armed next.
    const before = await countWhenQuiet(world)
    if (trouble) {
      const {method, path, how} = trouble
      // Where the first of two questions failed, the second hides it.
      const times = method === 'GET' && how === 'refused' ? 2 : 1
      await world.nextAnswer({method, path, times, ...DISTURBANCES[how]})
    }

    // Without a trouble the method is undefined and equals none, so the path is not looked at.
    const isTroubled = (request: Request) =>
      trouble?.method === request.method() && matches(trouble.path, new URL(request.url()).pathname)
    const act = trouble && IMPATIENCE[trouble.how]
    const {messages, faults} = await drive(page, typeof steps === 'function' ? await steps(world) : steps, {
      // Back changes nothing: all goes on as if nobody had pressed it.
      isDisturbed: !!trouble && trouble.how !== LEAVING,
      keepsText: !endsWhenRefused,
      otherEnd,
      isRefusedSilently,
      impatience: act && {of: isTroubled, act},
    })
    const sent = (await world.requests()).slice(before)
    for (const deed of deeds) {
      const [method, path] = deed.split(' ')
      // A deed counts once the sandbox has done it, whatever answer the page got. Two done "POST
      // /tasks" give "done 2 times: POST /tasks", unless the journey may repeat.
      const done = sent.filter((each) => each.isDone && each.method === method && matches(path, each.path))
      if (!done.length) faults.push(`said to be done, and isn't: ${deed}`)
      if (done.length > 1 && !mayRepeat) faults.push(`done ${done.length} times: ${deed}`)
    }
    faults.push(...uncaught)
    if (faults.length && process.env.SWEEP_PICTURES) {
      // Slashes would make folders: "Pay cut off GET /tasks" becomes "Pay-cut-off-GET-tasks".
      const name = [journey.name, trouble?.how, trouble?.method, trouble?.path].join(' ')
      await page.screenshot({path: `${process.env.SWEEP_PICTURES}/${name.replaceAll(/\W+/g, '-')}.png`})
    }
    return {sent, messages, faults}
  } finally {
    // The context goes first, so that no page is left asking a world that has been removed.
    await context.close()
    await world.remove()
  }
}

for (const journey of journeys) {
  test(journey.name, async ({browser, baseURL}) => {
    const findCalls = async () => {
      const {sent, faults} = await run(browser, baseURL, journey)
      // A journey that fails by itself ends the test here, since its disturbed runs would tell
      // nothing.
      expect(faults, 'undisturbed').toEqual([])
      return sent.filter(isOfJourney).map(({method, path}) => `${method} ${patternOf(path)}`)
    }
    const calls = new Set(ONLY_DEEDS ? journey.deeds : await findCalls())
    if (process.env.SWEEP_ONCE) return

    const troubles = [...calls].flatMap((call) => {
      const [method, path] = call.split(' ')
      const hows = Object.keys(DISTURBANCES) as Disturbance[]
      // Of the nine disturbances, a GET that is no deed keeps four: refused, cut off, delayed and
      // expired. A POST keeps eight, and all nine if it is a deed of a journey that may not be
      // left.
      return hows
        .filter((how) => method !== 'GET' || !FOR_CHANGES.includes(how))
        .filter((how) => how !== LEAVING || (journey.deeds?.includes(call) && !journey.mayBeLeft))
        .map((how) => ({method, path, how, name: `${how}: ${call}`}))
        .filter(({name}) => CASES.test(name))
    })
    const found: string[] = []
    // Takes one trouble, runs it and calls itself until the queue is empty. shift() happens before
    // any await, so two runners can't take the same one. A run that throws becomes a fault with
    // the first line of its message, and the others go on.
    const next = async (): Promise<void> => {
      const trouble = troubles.shift()
      if (!trouble) return
      const {name} = trouble
      const result = await run(browser, baseURL, journey, trouble).catch((failure: Error) => ({
        messages: [],
        faults: [failure.message.split('\n')[0]],
      }))
      if (process.env.SWEEP_TELLS)
        console.log(
          [journey.name, name, ...result.messages, ...result.faults.map((fault) => `!! ${fault}`)].join(
            ' | ',
          ),
        )
      found.push(...result.faults.map((fault) => `${name}: ${fault}`))
      await next()
    }
    await Promise.all(Array.from({length: AT_ONCE}, next))
    // Compared as one text, so that a failure lists all findings together.
    expect(found.join('\n')).toBe('')
  })
}
