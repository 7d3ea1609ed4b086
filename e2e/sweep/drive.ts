import type {ElementHandle, Locator, Page, Request} from '@playwright/test'
import type {Step} from './steps'

/** How a page says that something didn't work. */
const APOLOGY =
  /sorry|uh oh|oops|unable|(could|can|did)(n['’]t| not)|went wrong|failed|try again|incorrect|unavailable|a problem/i

/** What a person presses under such a message, the most hopeful first. */
const WAYS_ON = [/^(try again|retry|refresh)/i, /^(close|ok|okay|got it)$/i, /^back/i, /^(cancel|no)$/i]

/** A button shows for two seconds how its request ended, and a busy machine takes its time. */
const QUIET = 9000
const PATIENCE = 40_000
const ATTEMPTS = 5
/** The application takes two presses in a shorter time for one. */
const BETWEEN_PRESSES = 650

export interface Drive {
  /** What the page said that went wrong, in its own words. */
  messages: string[]
  faults: string[]
}

interface Options {
  /** Else the first step that can't be done ends it. */
  isDisturbed: boolean
  /** Else a refusal ends the whole journey, and with it what was typed. */
  keepsText: boolean
  otherEnd?: Step
  isRefusedSilently: boolean
  /** What somebody does who has pressed something and doesn't wait for the answer of these requests. */
  impatience?: {
    of: (request: Request) => boolean
    act: (pressed: ElementHandle, page: Page) => Promise<unknown>
  }
}

const pause = (ms: number) => new Promise((done) => setTimeout(done, ms))

const isThere = (target: Locator) => target.isVisible().catch(() => false)

/**
 * Can be pressed where it stands: nothing lies over it, and it isn't switched off. A trial press would send real input,
 * which a busy page can take for a press once the trial has been given up.
 */
const isWithinReach = async ({find, act}: Step, page: Page) => {
  const target = find(page)
  if (!(await isThere(target))) return false
  if (!act) return true
  if (!(await target.isEnabled({timeout: 400}).catch(() => false))) return false
  const isOnTop = (element: Element) => {
    const hit = () => {
      const {left, top, width, height} = element.getBoundingClientRect()
      return document.elementFromPoint(left + width / 2, top + height / 2)
    }
    if (!element.contains(hit())) element.scrollIntoView({block: 'center', behavior: 'instant'})
    return element.contains(hit())
  }
  return target.evaluate(isOnTop, undefined, {timeout: 400}).catch(() => false)
}

const isLoading = (page: Page) => isThere(page.locator('[role=progressbar]:not([aria-valuenow])').first())

/** Remembers every apology that appears, also one that goes by itself, such as the cross on a button. */
export const listen = (page: Page) =>
  page.addInitScript((source) => {
    const apology = new RegExp(source, 'i')
    const said: string[] = []
    Object.assign(window, {said})
    new MutationObserver((changes) => {
      for (const {type, addedNodes, target} of changes)
        for (const node of addedNodes.length ? addedNodes : [target]) {
          const label = type === 'attributes' ? (target as Element).ariaLabel : node.textContent
          const text = (label ?? '').trim()
          if (text.length < 300 && apology.test(text)) said.push(text)
        }
    }).observe(document, {
      childList: true,
      subtree: true,
      characterData: true,
      attributeFilter: ['aria-label'],
    })
  }, APOLOGY.source)

const takeApologies = (page: Page) =>
  page.evaluate(() => (window as unknown as {said?: string[]}).said?.splice(0) ?? []).catch(() => [])

const findWayOn = async (page: Page) => {
  const dialog = page.getByRole('dialog').filter({visible: true}).last()
  const place = (await isThere(dialog)) ? dialog : page
  for (const name of WAYS_ON) {
    const button = place.getByRole('button', {name}).filter({visible: true}).last()
    if (await isThere(button)) return button
  }
  return undefined
}

/**
 * Goes through the steps as a person does who wants to get there: reads what a page says, takes the way on that it
 * offers, and does again what hasn't worked.
 */
export const drive = async (
  page: Page,
  steps: Step[],
  {isDisturbed, keepsText, otherEnd, isRefusedSilently, impatience}: Options,
): Promise<Drive> => {
  const messages: string[] = []
  const faults: string[] = []
  const typed = new Map<Step, string>()
  const underWay = new Set<Request>()
  let lastSign = Date.now()
  let lastPress = 0
  const note = (change: () => void) => {
    change()
    lastSign = Date.now()
  }
  page.on('request', (request) => note(() => underWay.add(request)))
  page.on('requestfinished', (request) => note(() => underWay.delete(request)))
  // A refusal whose text nobody reads never counts as finished.
  page.on('response', (answer) => answer.ok() || note(() => underWay.delete(answer.request())))
  page.on('requestfailed', (request) => note(() => underWay.delete(request)))

  const readBack = async (step: Step) => {
    const before = typed.get(step)
    const field = step.find(page)
    if (!keepsText || before === undefined || !(await isThere(field))) return
    const now = await field.inputValue({timeout: 500}).catch(() => before)
    if (now !== before) faults.push(`what was typed is lost: ${step.name} holds "${now}"`)
  }

  const act = async (step: Step) => {
    const target = step.find(page)
    if (typed.has(step)) await readBack(step)
    const element = impatience && !step.text ? await target.elementHandle() : undefined
    if (!step.text) await pause(lastPress + BETWEEN_PRESSES - Date.now())
    await step.act?.(target, page)
    lastSign = Date.now()
    if (step.text) typed.set(step, await target.inputValue().catch(() => step.text ?? ''))
    else lastPress = lastSign
    if (!element || !impatience) return
    await pause(BETWEEN_PRESSES)
    if ([...underWay].some(impatience.of)) await impatience.act(element, page).catch(() => undefined)
  }

  /** Waits until the step can be done, or nothing moves any more. */
  const waitFor = async (step: Step) => {
    const start = Date.now()
    while (Date.now() - start < PATIENCE) {
      if (await isWithinReach(step, page)) return true
      const isQuiet = !underWay.size && Date.now() - lastSign > QUIET && !(await isLoading(page))
      const isAnswered = await isThere(page.getByRole('dialog').getByText(APOLOGY).first())
      if (isQuiet || (isAnswered && Date.now() - lastSign > 1500)) return false
      await pause(200)
    }
    faults.push(`a loader stays: waited for "${step.name}"`)
    return false
  }

  /** What is shown before the answer has come may be taken back with it. */
  const isLasting = async (step: Step) => {
    if (step.act) return true
    const start = Date.now()
    while (underWay.size && Date.now() - start < PATIENCE) await pause(200)
    await pause(800)
    return isThere(step.find(page))
  }

  let attempts = 0
  let next = 0
  while (next < steps.length || !(await isLasting(steps[steps.length - 1]))) {
    next = Math.min(next, steps.length - 1)
    if (await waitFor(steps[next])) {
      await act(steps[next])
      next += 1
      continue
    }
    if (isDisturbed && otherEnd && (await isWithinReach(otherEnd, page))) return {messages, faults}
    const where = steps[next].name
    const apologies = await takeApologies(page)
    const shown = await page.locator('body').innerText()
    const message = apologies.at(-1) ?? shown.split('\n').find((line) => APOLOGY.test(line))
    if (message) messages.push(message.replaceAll('\n', ' '))
    // One disturbance is told once; the way back to where it struck may lead past a question.
    else if (!messages.length && !isRefusedSilently) faults.push(`nothing was said: waited for "${where}"`)
    attempts += 1
    if (attempts > ATTEMPTS || !isDisturbed) {
      faults.push(`dead end: waited for "${where}" on "${shown.slice(0, 200).replaceAll('\n', ' | ')}"`)
      return {messages, faults}
    }

    const findLast = async () => {
      const after = steps[next + 1]
      // What explained itself the first time doesn't do so again. A "Next" after it may as well be an earlier page's.
      const isSkipped = after && !steps.slice(0, next).some(({name}) => name === after.name)
      for (let step = isSkipped ? next + 1 : next; step >= 0; step -= 1)
        if (steps[step].act && (await isWithinReach(steps[step], page))) return step
      return undefined
    }
    const isAsked = await isThere(page.getByRole('dialog').filter({visible: true}).first())
    let back = isAsked ? undefined : await findLast()
    for (let tries = 0; back === undefined && tries < 4; tries += 1) {
      const way = await findWayOn(page)
      await (way ? way.click({timeout: 2000}).catch(() => undefined) : page.goBack().catch(() => undefined))
      await pause(1200)
      back = await findLast()
    }
    if (back === undefined) continue
    for (const step of steps.slice(0, back)) await readBack(step)
    next = back
  }

  await pause(500)
  const start = Date.now()
  while ((await isLoading(page)) && Date.now() - start < 15_000) await pause(300)
  if (await isLoading(page)) faults.push('a loader stays at the end')
  return {messages, faults}
}
