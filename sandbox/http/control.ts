/*
 * Answers the sandbox's own addresses, through which worlds are made, changed, reset and looked
 * into. A table of routes finds the handler, which receives the request together with its world,
 * the key and the path's parameters. Handlers return plain data or a finished answer and may throw
 * a refusal; one wrapper turns each of these outcomes into an answer. Calls sent as a form get a
 * redirect to the sandbox's page instead, with the outcome in its address.
 */
import {randomUUID} from 'node:crypto'
import {Answer, page} from '../calls/calls'
import {events, raise} from '../domains/events'
import {notFound, refuse} from '../domains/Refusal'
import {drawDocument, isDocument} from '../documents/draw'
import {isSpecimen} from '../documents/specimens'
import {homePage} from '../pages/home'
import {phonePage} from '../pages/phone'
import {phoneOf, phones} from '../phones'
import {isWorldName} from '../worlds/named'
import type {Issue} from '../tracker/issues'
import type {WorldRecipe} from '../worlds/recipe'
import type {NextAnswer} from '../worlds/traffic'
import type {World} from '../worlds/World'
import type {Worlds} from '../worlds/Worlds'
import {failureAnswer, toAnswer} from './answer'
import type {Request} from './request'
import {makeRoutes} from './routes'

/**
 * The key is undefined when the request names no world; the world is then whatever the look-up
 * gives for that.
 */
interface ControlCall extends Request {
  worlds: Worlds
  key?: string
  world: World
  params: Record<string, string>
}

/**
 * The key is encoded because a semicolon in it would end the cookie's value; the reading of
 * cookies decodes it again.
 */
const cookieFor = (key: string) => ({
  'set-cookie': `sandbox-world=${encodeURIComponent(key)}; Path=/; SameSite=Lax`,
})

/**
 * Fields are picked by name, passwords included, so a new field of a member stays out until it is
 * added here.
 */
const describeWorld = (world: World) => ({
  now: world.timestamp(),
  timeZone: world.timeZone,
  accounts: world.members.map(
    ({memberId, firstName, userType, registrationStatus, email, password, inviteCode}) => ({
      ...{memberId, firstName, userType, registrationStatus, email, password, inviteCode},
    }),
  ),
})

/**
 * The name and the key are taken out of the body and the rest goes on as changes: {name: 'family',
 * settings: {...}} makes that world with these settings under a random key. The cookie then keeps
 * a browser in it.
 */
const makeWorldFor = ({worlds, body}: ControlCall) => {
  const {
    name = 'family',
    key = randomUUID(),
    ...changes
  } = body as {name?: string; key?: string} & WorldRecipe
  if (!isWorldName(name)) return refuse({message: `There is no world named ${name}.`}, 404)
  const world = worlds.make(key, name, changes)
  return new Answer(201, {key, ...describeWorld(world)}, cookieFor(key))
}

const changeWorld = ({world, body}: ControlCall) => {
  const {settings, flags, config, limits} = body as WorldRecipe
  // Object.assign skips an undefined source, so a body may bring just some of the four groups.
  // Keys that aren't mentioned keep their values.
  Object.assign(world.settings, settings)
  Object.assign(world.config, config)
  // Flags come after the config: a config with FEATURE_FLAGS replaces that whole object, and flags
  // set earlier would be lost with it.
  Object.assign(world.config.FEATURE_FLAGS, flags)
  Object.assign(world.limits, limits)
  return describeWorld(world)
}

const MINUTE = 60_000

/** {now: a moment} or {days, hours, minutes} to go on by. */
const moveClock = ({world, body}: ControlCall) => {
  const {days = 0, hours = 0, minutes = 0} = body
  const start = body.now === undefined ? world.now().getTime() : Date.parse(String(body.now))
  // {days: 1, hours: 2} adds 1440 + 120 = 1560 minutes to the start. Negative numbers go back, and
  // with "now" given the steps count from that moment.
  const moment = start + (Number(days) * 1440 + Number(hours) * 60 + Number(minutes)) * MINUTE
  // A date that can't be parsed or a step that isn't a number turns the whole sum into NaN, so one
  // check covers them all.
  if (Number.isNaN(moment)) return refuse({message: 'This is not a moment.'}, 400)
  world.setClock(moment)
  return {now: world.timestamp()}
}

const prepareAnswer = ({world, body}: ControlCall) => {
  // The body comes second, so its own "times" overrides the 1.
  const next = {times: 1, ...body} as NextAnswer
  if (typeof next.path !== 'string') return refuse({message: '"path" is missing.'}, 400)
  // With nothing returned, the caller gets a 200 with an empty body.
  world.nextAnswers.push(next)
}

const showDocument = async ({params: {holder, name}}: ControlCall) =>
  isSpecimen(holder) && isDocument(name)
    ? new Answer(200, await drawDocument(name, holder), {'content-type': 'image/svg+xml'})
    : notFound('document')

/** With the files' contents in Base64. */
const describeIssue = ({files, ...issue}: Issue) => ({
  ...issue,
  files: files.map(({name, type, bytes}) => ({name, type, content: bytes.toString('base64')})),
})
export type DescribedIssue = ReturnType<typeof describeIssue>

/**
 * Parts of a path that begin with a colon reach the handler in params.
 */
const findControl = makeRoutes<(call: ControlCall) => unknown>({
  'GET /__sandbox': ({world, key, query}) => page(homePage(world, {key, events, said: query.said})),
  'POST /__sandbox/worlds': makeWorldFor,
  'GET /__sandbox/world': ({world}) => describeWorld(world),
  'PATCH /__sandbox/world': changeWorld,
  'DELETE /__sandbox/world': ({worlds, key}) => worlds.remove(key),
  'POST /__sandbox/world/reset': ({worlds, key}) => describeWorld(worlds.reset(key)),
  // The cookie makes a browser stay in the world that was chosen.
  'POST /__sandbox/world/choose': ({body}) => new Answer(200, {}, cookieFor(String(body.name))),
  'POST /__sandbox/clock': moveClock,
  'POST /__sandbox/next-answers': prepareAnswer,
  'GET /__sandbox/phone': ({world}) => page(phonePage(phoneOf(world) ?? phones.iphone)),
  'GET /__sandbox/requests': ({world}) => world.requests,
  'GET /__sandbox/issues': ({world}) => world.issues.map(describeIssue),
  'GET /__sandbox/news': ({world}) => world.news,
  'GET /__sandbox/outbox': ({world}) => world.outbox,
  'GET /__sandbox/documents/:holder/:name': showDocument,
  'POST /__sandbox/events/:name': ({world, params, body}) => raise(world, params.name, body),
})

const run = async (call: ControlCall, handler: (call: ControlCall) => unknown) => {
  try {
    // The await has to stand inside the try: a promise returned as it is would reject outside the
    // catch.
    return toAnswer(await handler(call))
  } catch (failure) {
    return failureAnswer(failure)
  }
}

export const answerControl = async (
  worlds: Worlds,
  key: string | undefined,
  request: Request,
): Promise<Answer> => {
  const found = findControl(request.method, request.path)
  if (!found) return new Answer(404, {message: 'The sandbox has no such control.'})
  const call = {...request, worlds, key, world: worlds.find(key), params: found.params}
  const answer = await run(call, found.handler)
  // A form on the sandbox's own page leads back to that page.
  if (!request.headers['content-type']?.includes('x-www-form-urlencoded')) return answer
  // A refusal's message becomes the text to show: an unknown world leads back with "There is no
  // world named ...".
  const said =
    answer.status < 300 ? 'Done.' : String((answer.body as {message?: string})?.message ?? 'Refused.')
  // A 303 makes the browser fetch the page with GET, so reloading doesn't send the form again. The
  // handler's headers go along, or the cookie of a chosen world would be lost.
  return new Answer(303, undefined, {
    ...answer.headers,
    location: `/__sandbox/?said=${encodeURIComponent(said)}`,
  })
}
