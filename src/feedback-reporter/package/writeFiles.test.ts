import {feedbackReporter} from '@/platform/feedbackReporter'
import {loginUser} from '@/store/session/actions'
import {makeFamily} from '@/store/contract/family'
import {runSandbox} from '@/store/contract/runSandbox'
import type {ReportFile} from '../ReportFile'
import {fromBase64, toBase64} from './base64'
import {uploadFiles} from './uploadFiles'
import {writeFiles} from './writeFiles'

const {freshWorld} = runSandbox()

const picked: ReportFile = {
  name: 'file',
  filename: 'cat.png',
  filepath: 'file:///photos/cat.png',
  filetype: 'image/png',
}
const screenshot: ReportFile = {
  ...picked,
  filename: 'screenshot.png',
  filepath: '/reports/1/screenshot.png',
  content: 'iVBORw==',
}
const textOf = ({content}: ReportFile) => fromBase64(content as string)

afterEach(() => jest.restoreAllMocks())

test('a report made after a whole sign-in holds what happened, and nobody’s secrets or person', async () => {
  const {store, member, settle, world, card} = makeFamily(freshWorld())
  const claire = member('Claire')
  const outcome = await store.dispatch(loginUser({username: claire.email, password: String(claire.password)}))
  if (!outcome.ok) throw outcome.failure
  await settle()

  const [state] = await writeFiles({files: []})
  const text = textOf(state)
  expect(text).toContain('CURRENT_USER/LOGIN_USER_SUCCESS')
  expect(text).toContain(card('Noah'))
  const people = world.members.flatMap(({firstName, lastName, email, dateOfBirth}) => [
    ...[firstName, lastName, email, dateOfBirth],
  ])
  const balances = world.cards.map(({balance}) => (balance / 100).toFixed(2))
  const tokens = world.sessions.flatMap(({accessToken, refreshToken}) => [accessToken, refreshToken])
  const personal = [...people, ...balances, ...tokens, claire.password]
  expect(personal.filter((each) => each && each.length > 2 && text.includes(each))).toEqual([])
})

test('a file that can’t be made is left out, and the others stay', async () => {
  jest.spyOn(feedbackReporter, 'writeFile').mockImplementation(async (path) => {
    if (path.endsWith('state.json')) throw new Error('The disk is full')
  })
  const devNotes = async () => 'Seen on «Québec» 👍'
  const files = await writeFiles({files: [picked, screenshot], devNotes, folder: '/reports/1'})
  expect(files.map(({filename, filepath}) => [filename, filepath])).toEqual([
    ['cat.png', '/photos/cat.png'],
    ['screenshot.png', '/reports/1/screenshot.png'],
    ['devnotes.txt', '/reports/1/devnotes.txt'],
  ])
  expect(textOf(files[2])).toBe('Seen on «Québec» 👍')

  const failing = () => Promise.reject(new Error('No battery'))
  expect(await writeFiles({files: [screenshot], devNotes: failing, skipStoreState: true})).toEqual([
    screenshot,
  ])
})

test('texts of any length and alphabet come back from Base64', () => {
  const text = 'Zoë 家 '.repeat(20_000)
  expect(fromBase64(toBase64(text))).toBe(text)
  expect([toBase64(undefined), fromBase64('')]).toEqual(['', ''])
})

test('files go together or each alone, and a refused upload has failed', async () => {
  const send = jest.spyOn(feedbackReporter, 'uploadFiles').mockResolvedValue({status: 200, body: ''})
  const files = [picked, screenshot]
  await uploadFiles({files, toUrl: 'https://tracker.example'})
  await uploadFiles({files, toUrl: 'https://chat.example', submitIndividually: true})
  const sent = send.mock.calls.map(([upload]) => upload.files.map((file) => file.filename))
  expect(sent).toEqual([['cat.png', 'screenshot.png'], ['cat.png'], ['screenshot.png']])
  expect(JSON.stringify(send.mock.calls)).not.toContain(screenshot.content)

  send.mockResolvedValue({status: 413, body: 'too large'})
  await expect(uploadFiles({files, toUrl: 'https://tracker.example'})).rejects.toThrow('413')
})
