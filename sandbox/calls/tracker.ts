/*
 * Plays an issue tracker and a chat workspace, so that reports can be filed, given attachments and
 * announced in a thread. Calls to the tracker's REST paths pass through asTester and calls to the
 * chat through asBot, which check the authorization header before the real handler runs. Issue
 * pages and files are open, so that a browser can show them from a plain link. Issues and files
 * live in the world: an issue has to be created before files can be attached to it, and its key
 * ties the REST answers to the page address.
 */
import {addToThread, BOT_TOKEN, CHANNELS, joinChannel, postMessage} from '../tracker/chat'
import {readFiles} from '../tracker/files'
import {createIssue, findFile, findIssue, ISSUE_TYPES, knowsTester, PROJECTS, TESTER} from '../tracker/issues'
import {issuePage} from '../tracker/page'
import {Answer, page, type Call, type OpenCalls} from './calls'

/**
 * The result is unknown because a handler may return a plain value, an Answer with its own status,
 * or a promise of either. The two wrappers pass it through without waiting for it.
 */
type Handler = (call: Call) => unknown

/**
 * Takes a handler and gives back one that checks first, so the routes below can be wrapped where
 * they are listed. Without known credentials the inner handler isn't called, and nothing in the
 * world changes. The refusal is an Answer with a real 401, unlike the chat's.
 */
const asTester =
  (handler: Handler): Handler =>
  (call) =>
    knowsTester(call.headers.authorization)
      ? handler(call)
      : new Answer(401, {message: 'The account or its token is not known.'})

/** The chat says no with a 200, too. */
const asBot =
  (handler: Handler): Handler =>
  (call) =>
    call.headers.authorization === `Bearer ${BOT_TOKEN}` ? handler(call) : {ok: false, error: 'invalid_auth'}

/**
 * Uploads are read from the raw bytes, as the content type of a multipart body carries the
 * boundary that separates its parts. Without that header, readFiles gets an empty string. Tracker
 * attachments and chat uploads share this step, and both have to await it.
 */
const filesOf = ({world, headers, bytes}: Call) => readFiles(world, headers['content-type'] ?? '', bytes)

/**
 * Built from the origin of the current call, so the address fits whatever host and port the
 * sandbox was reached by. The path has to match the issue page's route below.
 */
const addressOf = ({origin}: Call, key: string) => `${origin}/tracker/issues/${key}`

/** The issue tracker and the chat workspace that testers' reports go to. */
export const trackerCalls: OpenCalls = {
  'GET /tracker/rest/api/3/myself': asTester(() => ({emailAddress: TESTER.username})),
  'GET /tracker/rest/api/3/project': asTester(() => PROJECTS),
  'GET /tracker/rest/api/3/issuetype': asTester(() => ISSUE_TYPES),
  'POST /tracker/rest/api/3/issue': asTester((call) => {
    // Only the key is needed from the new issue; the address is derived from it, and both go into
    // the 201.
    const {key} = createIssue(call.world, call.body)
    return new Answer(201, {key, self: addressOf(call, key)})
  }),
  'POST /tracker/rest/api/3/issue/:key/attachments': asTester(async (call) => {
    // The issue is looked up before the header check and before the upload is read, so for an
    // unknown key neither of them matters if findIssue throws.
    const issue = findIssue(call.world, call.params.key)
    // The upload has to carry this exact header value. A missing header is undefined, which
    // differs too, and gets the 403 before anything is attached.
    if (call.headers['x-atlassian-token'] !== 'no-check')
      return new Answer(403, {message: 'XSRF check failed'})
    // The whole upload is read before the issue is touched, so a failure while reading attaches
    // nothing.
    const files = await filesOf(call)
    // Appends to the files attached earlier instead of replacing them, in the order of the upload.
    // An upload without files leaves the list as it was and is answered with an empty list.
    issue.files.push(...files)
    // The tracker's answer calls the name filename, while the stored file calls it name. Bytes and
    // type are left out.
    return files.map(({id, name}) => ({id, filename: name}))
  }),

  'GET /tracker/issues/:key': ({world, params}) => page(issuePage(findIssue(world, params.key))),
  'GET /tracker/files/:id/:name': ({world, params}) => {
    // The file is found by its id alone. The name in the path doesn't take part in the lookup; it
    // merely gives the address a readable ending.
    const {bytes, type} = findFile(world, params.id)
    // The stored type is sent along so that a browser can display the file, and no-store keeps it
    // from holding on to a copy.
    return new Answer(200, bytes, {'content-type': type, 'cache-control': 'no-store'})
  },

  'POST /chat/api/conversations.list': asBot(() => ({ok: true, channels: CHANNELS})),
  'POST /chat/api/conversations.join': asBot(({query}) => joinChannel(query)),
  'POST /chat/api/chat.postMessage': asBot(({world, query}) => postMessage(world, query)),
  'POST /chat/api/files.upload': asBot(async (call) =>
    addToThread(call.world, call.query, await filesOf(call)),
  ),
}
